using System.Text.Json;

namespace Fair.Game.Online;

/// <summary>A request that the player pays for, from the moment it is made to the server's answer.</summary>
/// <param name="Wish">The request as JSON, without its order.</param>
public sealed record Order(string Player, string Id, string Command, string Wish)
{
    private static readonly JsonSerializerOptions whole = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    /// <exception cref="Exception">It is none, or this version of the game cannot read it.</exception>
    public static Order Of(JsonElement inKept)
    {
        var order = inKept.Deserialize<Order>(whole) ?? throw new JsonException("There is nothing.");
        order.Read();
        return order;
    }

    /// <summary>The request as it was first sent.</summary>
    public ReqBase Read()
    {
        var command = CommandTable.Find(Command) ?? throw new JsonException($"There is no command {Command}.");
        object? request = Activator.CreateInstance(command.Request);
        QevUtils.J2O(Wish, ref request);
        ((ReqBase)request!).order = Id;
        return (ReqBase)request;
    }
}
