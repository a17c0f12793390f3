/*
 * Adds no message or data; only its type tells it apart.
 */
namespace vanto.nexa.util;

public class JarFormatException : Exception;
