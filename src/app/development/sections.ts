/// <reference types="expo/types/metro-require" />
import type { Section } from './section';

const files = require.context('./sections', false, /\.tsx$/);

/** Every file in ./sections exports a `section`. Its file name is the `section` query parameter. */
export const sections: Record<string, Section> = Object.fromEntries(
  files.keys().map((file) => [file.slice('./'.length, -'.tsx'.length), files<{ section: Section }>(file).section]),
);
