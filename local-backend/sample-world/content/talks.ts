/**
 * One line of a conversation, spoken by the user with the given uid. A Talk pairs a remark with
 * its author's reply; here every line names its speaker, so bystanders can answer one another.
 * Order carries the sense: each line of 'pescar07' responds to the one directly above, as 'Patru
 * metri pe prag' does to the question about depth. Insert new lines between such pairs, not inside
 * them.
 */
type Remark = readonly [author: string, text: string];

/** Under the record carp of Marius, pescar07. */
export const TALK_OF_THE_DAY: readonly Remark[] = [
  ['pescar20', 'Monstru! La ce ai dat?'],
  ['pescar07', 'Boilies de scoică, la 80 de metri, pe marginea pragului.'],
  ['pescar02', 'Patruzeci de minute?! Eu la al zecelea chemam salvarea.'],
  ['pescar07', 'Am chemat-o. Era ocupată cu alt crapar.'],
  ['pescar15', 'Ce solzi are! Parcă l-a lustruit cineva.'],
  ['pescar10', 'Pe ce fir l-ai scos?'],
  ['pescar07', 'Monofilament de 0,35 și o frână bine pusă.'],
  ['pescar17', 'Ce adâncime ai acolo?'],
  ['pescar07', 'Patru metri pe prag, șase în spatele lui.'],
  ['pescar06', 'Pe vremea mea erau și mai mari. Numai că nu aveam telefon să-i arăt.'],
  ['pescar12', 'Nea Gigi, povestea asta o știm. O știe și crapul.'],
  ['pescar06', 'Crapul meu avea martori!'],
  ['pescar24', 'Cât ai nădit?'],
  ['pescar07', 'Trei kile în două nopți. Puțin și des.'],
  ['pescar28', 'L-ai cântărit cu tot cu sac?'],
  ['pescar07', 'Am scăzut sacul. Suntem oameni serioși.'],
  ['pescar14', 'Felicitări! Și respect că i-ai dat drumul.'],
  ['pescar37', 'Se vede pe fața ta că n-ai dormit.'],
  ['pescar07', 'Nici nu cred că mai dorm până duminică.'],
  ['pescar31', 'De pe ce stand?'],
  ['pescar07', 'Asta nu-i spun nici mamei.'],
  ['pescar33', 'Pe mine m-a întrebat deja.'],
  ['mihai', 'Felicitări, Marius! Fir întins!'],
];
