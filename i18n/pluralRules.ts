/** Takes the place of the script engine's plural rules. English is enough, because the app has no other language. */
class EnglishPluralRules {
  select(count: number): Intl.LDMLPluralRule {
    return count === 1 ? 'one' : 'other';
  }
}

/** A phone's script engine can lack plural rules, without which texts with a count can't be formatted. */
export function providePluralRules() {
  if (!Intl.PluralRules) Object.assign(Intl, { PluralRules: EnglishPluralRules });
}
