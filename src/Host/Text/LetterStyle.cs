/*
 * Styles combine as bits: Bold with Italic is 3.
 */
namespace Larkmoor.Host;

[Flags]
public enum LetterStyle { Plain = 0, Bold = 1, Italic = 2 }
