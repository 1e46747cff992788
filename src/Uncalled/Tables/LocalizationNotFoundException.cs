/*
 * Carries a message and nothing else, such as the text's id.
 */
namespace Fair.Tables;

public sealed class LocalizationNotFoundException(string message) : Exception(message);
