import {createHash} from 'node:crypto';
import {readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {basename, dirname, join} from 'node:path';

/** The scripts behind the signed-in start. They open each time, so what they share with others comes in one piece. */
const startNames = ['Welcome', 'MainNavigator'];
const worthItsOwnFile = 10_000;

/**
 * Expo puts every module that two screens need into one script, and whoever opens a screen waits for all of it.
 * This takes that script apart and gives, for each screen's script, the pieces that it needs.
 */
export function splitShared(folder, address) {
  const scriptFolder = dirname(join(folder, address));
  const sharedFile = basename(address);
  const modules = new Map();
  for (const file of readdirSync(scriptFolder)) {
    for (const module of readModules(join(scriptFolder, file))) modules.set(module.id, {...module, file});
  }

  const users = findUsers(modules, sharedFile);
  const startFiles = findStartFiles(modules);
  const pieces = new Map();
  const addPiece = (content, files) => {
    if (content.length === 0) return;
    const text = content.map((module) => module.text).join('');
    const name = `shared-${createHash('sha256').update(text).digest('hex').slice(0, 16)}.js`;
    writeFileSync(join(scriptFolder, name), text);
    for (const file of files) pieces.set(file, [...(pieces.get(file) ?? []), name]);
  };

  const groups = new Map();
  for (const [module, files] of users) {
    const key = startFiles.some((file) => files.has(file)) ? 'start' : [...files].join();
    const group = groups.get(key) ?? {content: [], files: new Set()};
    group.content.push(module);
    for (const file of files) group.files.add(file);
    groups.set(key, group);
  }

  // Small ones are copied for each script that needs them; the first copy of a module counts.
  const copies = new Map();
  for (const [key, {content, files}] of groups) {
    const size = content.reduce((sum, {text}) => sum + text.length, 0);
    if (key === 'start' || size >= worthItsOwnFile) addPiece(content, files);
    else for (const file of files) copies.set(file, [...(copies.get(file) ?? []), ...content]);
  }
  for (const [file, content] of copies) addPiece(content, [file]);

  rmSync(join(scriptFolder, sharedFile));
  return {pieces, startFiles};
}

/** Metro writes a module as `__d(function, id, needed modules)`, and what it may load later under `paths`. */
function readModules(file) {
  const definitions = readFileSync(file, 'utf8').split(/^(?=__d\()/m);
  return definitions
    .filter((text) => text.startsWith('__d('))
    .map((definition) => {
      const parts = /^[^]*\},(\d+),(\[.*\]|\{.*\})\);/.exec(definition);
      if (!parts) throw new Error(`Metro no longer writes modules as splitShared.mjs reads them: ${file}`);
      const [text, id, list] = parts;
      const {paths = {}, ...needed} = JSON.parse(list);
      // A module that is both needed and loaded later stands there twice.
      const needs = Object.values(needed).filter((other, at, all) => !(other in paths) || all.indexOf(other) < at);
      return {id: Number(id), text: `${text}\n`, needs, paths};
    });
}

/** The shared modules, each with the files that can't run without it. */
function findUsers(modules, sharedFile) {
  const roots = new Map();
  for (const {paths} of modules.values()) {
    for (const [id, path] of Object.entries(paths)) {
      const file = basename(path);
      roots.set(file, (roots.get(file) ?? new Set()).add(Number(id)));
    }
  }

  const users = new Map();
  for (const [file, ids] of roots) {
    const reached = new Set(ids);
    for (const id of reached) {
      const module = modules.get(id);
      if (module?.file === sharedFile) users.set(module, (users.get(module) ?? new Set()).add(file));
      for (const needed of module?.needs ?? []) reached.add(needed);
    }
  }
  return users;
}

function findStartFiles(modules) {
  const entry = modules.get(0)?.file;
  const files = [...modules.values()]
    .filter(({file}) => file === entry)
    .flatMap(({paths}) => Object.values(paths).map((path) => basename(path)));
  return [...new Set(files)].filter((file) => startNames.includes(file.split('-')[0]));
}
