/*
 * Draws the flat ground tiles of the war map, each as a function from a variant number to SVG
 * text. The outline and what is strewn on top depend on that number alone, so a variant looks the
 * same each time it is drawn. Grass and court are built on the cell's hexagon, the lake and its
 * shore on rounder shapes.
 */
import { pick } from '#art/chance';
import { between, darker, haze, lighter, line, type Point, solid, xy } from '#art/maps/pen';
import { each, oval, wash } from '#art/shapes';
import { mix } from '#art/svg';
import type { WarTile } from '../map/warMapFile';
import { hexagon } from './hexagon';
import { valley } from './land';
import { type Draw, strewn } from './tiles';

// Flat tiles, each drawn around its middle. They are larger than a cell and have no edge of their own, so that
// neighbours flow into one lake.

const { ground, water, road, leaves, bloom, stone } = valley;

/** A round patch with an uneven rim. */
function blob(variant: number, across: number, down: number): string {
  // Twelve points, 30 degrees apart, each moved in or out by at most 5.5 percent: with 136 across,
  // the radius stays between about 128.5 and 143.5.
  const rim = Array.from({ length: 12 }, (_, index): Point => {
    const turn = (index * Math.PI) / 6;
    const swell = 1 + 0.055 * Math.sin(index * 2.6 + variant * 1.7);
    return [Math.cos(turn) * across * swell, Math.sin(turn) * down * swell];
  });
  // The curves meet halfway between rim points and use the points themselves as controls, which
  // leaves no corners. The last curve asks for points 12 and 13, so the outline closes only
  // because `pick` goes round to 0 and 1.
  const halfway = (index: number) => xy(between(pick(rim, index), pick(rim, index + 1)));
  return `M${halfway(0)}${each(rim.length, index => `Q${xy(pick(rim, index + 1))} ${halfway(index + 1)}`)}z`;
}

const tuft = () => line('M-6 0l-4-8M0 0v-12M6 0l4-8', darker(leaves, 0.05), 2.2, 0.6);
const flower = (index: number) =>
  wash(oval(0, 0, 4.2, 3.4), index % 2 ? bloom : 0xfffdf4) + wash(oval(0, 0, 1.5), 0xe0a030);

/**
 * The base is 1.03 of a cell, so neighbours overlap and no gap shows. Only odd variants have
 * flowers, and their seed is shifted by 11 to keep them from landing on the tufts' places.
 */
const grass: Draw = variant =>
  wash(hexagon(1.03), mix(ground, pick([0xc9d98c, 0xa3c788, 0xb4cf8a, 0xbdd394], variant), 0.45)) +
  haze(`sun${variant}`, oval(-10, -8, 84, 56), 0xeef3b4, 0.4) +
  line(hexagon(0.965), lighter(ground, 0.55), 2.4, 0.5) +
  strewn(variant, 4, tuft) +
  strewn(variant + 11, variant % 2 ? 6 : 0, flower);

const shore: Draw = variant =>
  wash(blob(variant, 136, 104), darker(ground, 0.12), 0.35) + wash(blob(variant, 130, 98), lighter(road, 0.1));

/**
 * Ten less each way than the light sand of the shore, so that a rim of sand stays in view where it
 * lies over one.
 */
const shallows: Draw = variant => wash(blob(variant, 120, 88), lighter(water, 0.3));

const deep: Draw = variant => haze(`deep${variant}`, oval(0, 0, 140, 104), darker(water, 0.06), 1);

const court: Draw = variant =>
  solid(hexagon(0.94), darker(stone, 0.08), 2) +
  wash(hexagon(0.88), lighter(stone, 0.4 + variant * 0.03)) +
  line(hexagon(0.66) + hexagon(0.36), darker(stone, 0.12), 2, 0.6);

export const groundTiles: Readonly<Record<WarTile<'ground'>, Draw>> = {
  grass,
  shore,
  shallows,
  deep,
  court,
};
