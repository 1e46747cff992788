/*
 * Carries a message and nothing else, such as the code.
 */
namespace Fair.Tables;

public sealed class InvalidCountryCodeException(string message) : Exception(message);
