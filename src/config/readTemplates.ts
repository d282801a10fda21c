import { BundleDefine } from '#core/assets/BundleDefine';
import { ResManager } from '#core/assets/ResManager';
import { inflater } from './inflater';
import type { TemplateBase } from './TemplateBase';

/** Loads all files in one batch. Fails with the first fault; the tables before it can be used. */
export async function readTemplates(templates: ReadonlyMap<string, TemplateBase>): Promise<void> {
  console.log('开始加载模板文件', templates.size);
  const files = await ResManager.instance.loadAssetList(BundleDefine.ConfigTable, [...templates.keys()], 'bytes');
  if (!files) throw new Error(`The bundle ${BundleDefine.ConfigTable} or one of its files is missing`);
  const inflate = inflater();
  for (const [i, template] of [...templates.values()].entries()) {
    try {
      template.save(inflate(files[i]));
      template.parse();
    } catch (cause) {
      throw new Error(`${template.name}: ${cause instanceof Error ? cause.message : cause}`, { cause });
    }
  }
}
