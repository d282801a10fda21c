import { EAttributeType } from '#enums';

/** Every type of attribute, once: some have a second name. */
const types = [...new Set(Object.values(EAttributeType))].filter(type => typeof type === 'number');
const places = new Uint8Array(Math.max(...types) + 1);
types.forEach((type, place) => {
  places[type] = place;
});

/** A sum for each attribute. A dozen of them are read for every hit, so they lie in a list. */
export class AttributeSums {
  private readonly sums = new Float64Array(types.length);

  get(type: EAttributeType): number {
    return this.sums[places[type]];
  }

  add(type: EAttributeType, value: number): void {
    this.sums[places[type]] += value;
  }

  clear(): void {
    this.sums.fill(0);
  }
}
