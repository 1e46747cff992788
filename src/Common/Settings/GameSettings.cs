using System.Text.Json;
using System.Text.Json.Serialization;
using SkiaSharp;

namespace Fair.Game.Common;

/// <summary>The numbers by which the game can be tuned without touching it, from content/settings. None may be missing.</summary>
public sealed record GameSettings
{
    private static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        Converters = { new ColorConverter() },
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>Weights of the random reward that one modifier brings after a wave.</summary>
    public required IReadOnlyList<int> RandomRewardProbs { get; init; }

    /// <summary>Seconds between two steps of a tutorial.</summary>
    public required float TutorialBlinkDelay { get; init; }

    public required int StaminaRemainTimeSec { get; init; }
    public required int StaminaChargeValue { get; init; }
    public required int MinNicknameLength { get; init; }
    public required int MaxNicknameLength { get; init; }

    /// <summary>Without what artifacts add.</summary>
    public required int MaxStamina { get; init; }

    public required int GamePerStamina { get; init; }
    public required int UnitBuyCost { get; init; }
    public required int ShopDailyRefreshAdsCount { get; init; }
    public required int ShopDailyRefreshGoldCount { get; init; }
    public required int ShopDailyRefreshGoldCost { get; init; }
    public required int StartingCoinValue { get; init; }
    public required int DefaultSpinValue { get; init; }

    /// <summary>Coins for 3, 4, 5 and 6 coin reels.</summary>
    public required IReadOnlyList<int> SpinCoinRewardValue { get; init; }

    /// <summary>Weights of what the reels bring: unit, upgrade, coins.</summary>
    public required IReadOnlyList<int> SlotTypeProb { get; init; }

    public required int InventoryMaxCount { get; init; }

    /// <summary>Coins in place of an item that found no room.</summary>
    public required int EquipmentPrice { get; init; }

    /// <summary>Seconds to hold one item over another.</summary>
    public required float EquipCombTime { get; init; }

    /// <summary>Without what artifacts add.</summary>
    public required int MythUnitMaxCount { get; init; }

    /// <summary>Coins for a unit of grade 1 to 4.</summary>
    public required IReadOnlyList<int> UnitSellPrice { get; init; }

    public required SKColor DamagedColor { get; init; }
    public required SKColor HealedColor { get; init; }
    public required int SlotUpgradeLimitCount { get; init; }
    public required float BattleZoomValue { get; init; }

    public static GameSettings Read(string inJson) => JsonSerializer.Deserialize<GameSettings>(inJson, options) ?? throw new JsonException("The file holds nothing.");

    private sealed class ColorConverter : JsonConverter<SKColor>
    {
        public override SKColor Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<float[]>(ref reader) is [var red, var green, var blue, var alpha]
                ? (SKColor)new SKColorF(red, green, blue, alpha)
                : throw new JsonException("A colour has four parts from 0 to 1.");

        public override void Write(Utf8JsonWriter writer, SKColor value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
