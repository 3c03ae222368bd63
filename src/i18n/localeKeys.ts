import {english} from './english';

/** The path of a text in the text tables. */
export type LocaleKey = keyof typeof english;

/** Beginnings of keys whose end is known only at run time. */
const prefixes = {
  'navigation.tabbar.root': 'navigation.tabbar.',
  'input.root': 'input.',
  'common.locale.language.root': 'common.locale.language.',
  'common.currency.root': 'common.currency.',
  'common.bank.root': 'common.bank.',
} as const;

type Leaves = {[K in LocaleKey]: K} & typeof prefixes;
type Head<Path> = Path extends `${infer Key}.${string}` ? Key : Path;
type Below<Path, Key extends string> = Path extends `${Key}.${infer Rest}` ? Rest : never;
type Tree<Path extends string, Above extends string = ''> = {
  readonly [Key in Head<Path> & string]: `${Above}${Key}` extends keyof Leaves
    ? Leaves[`${Above}${Key}`]
    : Tree<Below<Path, Key>, `${Above}${Key}.`>;
};

interface Branch {
  [key: string]: string | Branch;
}

const tree: Branch = {};

const branchAt = (path: string) => {
  let branch = tree;
  for (const key of path.split('.')) {
    const known = branch[key];
    const next = typeof known === 'object' ? known : {};
    branch[key] = next;
    branch = next;
  }
  return branch;
};

// Texts that stand together have their branch in common: finding it anew for each would hold up the start.
let above = '';
let branch = tree;
const grow = (path: string, leaf: string) => {
  const end = path.lastIndexOf('.');
  if (path.slice(0, end) !== above) {
    above = path.slice(0, end);
    branch = branchAt(above);
  }
  branch[path.slice(end + 1)] = leaf;
};
for (const path in english) grow(path, path);
for (const [path, beginning] of Object.entries(prefixes)) grow(path, beginning);

/** The keys of all texts as a tree, each leaf holding its own path. */
export const LocaleKeys = tree as unknown as Tree<keyof Leaves>;

const {bank, currency, locale} = LocaleKeys.common;

export const mapBankType = <Type extends string>(type: Type) => `${bank.root}${type}` as const;
export const mapCurrencyType = <Type extends string>(type: Type) => `${currency.root}${type}` as const;
export const mapInputTypeLabel = <Type extends string>(type: Type) => `${LocaleKeys.input.root}${type}.label` as const;
export const mapLocaleType = <Type extends string>(code: Type) => `${locale.language.root}${code}` as const;
