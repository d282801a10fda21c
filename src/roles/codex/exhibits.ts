import { ECampType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';

const TO_CODEX = ['Tab_ROLE', 'RoleWindow TabItem2'];

export const exhibits: Exhibits = {
  Codex: { taps: TO_CODEX },
  CodexOfEmperors: { taps: [...TO_CODEX, `RoleBooksPanel SealTab${ECampType.EMPEROR}`] },
  CodexPending: { taps: [...TO_CODEX, 'BtnPending'] },
  CodexBookTab: { taps: [...TO_CODEX, 'Book1011', 'RoleTab3'] },
  ROLE_BOOKS_UP_LEVEL: { open: () => {}, taps: [...TO_CODEX, 'Book1001', 'BtnUp'] },
};
