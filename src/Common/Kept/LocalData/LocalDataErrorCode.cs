namespace Fair.Game.Common;

/// <summary>How the reading of kept data ended.</summary>
public enum LocalDataErrorCode
{
    Success = 0,
    Failed = 1,

    /// <summary>Nothing was kept yet.</summary>
    EmptyValue = 2,
    NotMatched_Crc = 3,
}
