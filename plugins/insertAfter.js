/** Inserts `line` after `start` in a generated native file, unless the file has it already. */
module.exports = (file, start, line) => {
  if (!file.contents.includes(start)) throw new Error(`${file.path} has no "${start}"`);
  if (!file.contents.includes(line)) file.contents = file.contents.replace(start, `${start}\n    ${line}`);
};
