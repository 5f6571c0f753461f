/** Puts a line behind another one of a generated file, once. */
module.exports = (file, start, line) => {
  if (!file.contents.includes(start)) throw new Error(`${file.path} has no "${start}"`);
  if (!file.contents.includes(line)) file.contents = file.contents.replace(start, `${start}\n    ${line}`);
};
