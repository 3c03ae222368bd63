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

const growTree = (leaves: Record<string, string>) => {
  const tree: Branch = {};
  for (const [path, value] of Object.entries(leaves)) {
    const keys = path.split('.');
    const leaf = keys.pop() ?? path;
    let branch = tree;
    for (const key of keys) {
      const known = branch[key];
      const next = typeof known === 'object' ? known : {};
      branch[key] = next;
      branch = next;
    }
    branch[leaf] = value;
  }
  return tree;
};

const paths = Object.fromEntries(Object.keys(english).map(path => [path, path]));

/** The keys of all texts as a tree, each leaf holding its own path. */
export const LocaleKeys = growTree({...paths, ...prefixes}) as unknown as Tree<keyof Leaves>;

const {bank, currency, locale} = LocaleKeys.common;

export const mapBankType = <Type extends string>(type: Type) => `${bank.root}${type}` as const;
export const mapCurrencyType = <Type extends string>(type: Type) => `${currency.root}${type}` as const;
export const mapInputTypeLabel = <Type extends string>(type: Type) => `${LocaleKeys.input.root}${type}.label` as const;
export const mapLocaleType = <Type extends string>(code: Type) => `${locale.language.root}${code}` as const;
