using System.Security.Cryptography;
using System.Text.Json;

namespace Fair.Game.Player;

/// <summary>Something the player has paid for at the till.</summary>
public sealed record Order(string Player, string Product, string Id);

/// <summary>Orders that the server has not answered yet. They are kept on this machine, so that a game that ends too early hands over the goods at its next start.</summary>
public static class OpenOrders
{
    private const string KEY = "open_orders";

    private static IReadOnlyList<Order> All
    {
        get
        {
            try
            {
                return JsonSerializer.Deserialize<Order[]>(SPlayerPrefs.GetString(KEY, "[]")) ?? [];
            }
            catch (JsonException fault)
            {
                Log.Error($"The open orders cannot be read: {fault.Message}");
                return [];
            }
        }
        set => SPlayerPrefs.SetString(KEY, JsonSerializer.Serialize(value));
    }

    /// <summary>Those of whoever plays.</summary>
    public static IReadOnlyList<Order> Mine => [.. All.Where(static order => order.Player == Store.RoleId)];

    /// <summary>Asked for again, a product that was not answered yet is still the same order.</summary>
    public static Order Of(string inProduct)
    {
        if (Mine.FirstOrDefault(order => order.Product == inProduct) is { } open) return open;
        var order = new Order(Store.RoleId, inProduct, RandomNumberGenerator.GetHexString(32));
        All = [.. All, order];
        return order;
    }

    public static void Close(Order inOrder) => All = [.. All.Where(order => order != inOrder)];
}
