namespace vanto.nexa.util;

public class SignInException : IOException
{
    public SignInException() { }
    public SignInException(string msg) : base(msg) { }
}
