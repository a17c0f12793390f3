/*
 * Names the side to align to; None, zero, is the default.
 */
namespace vanto.nexa.type;

public enum Alignment { None, Left, Top, Right, Bottom }
