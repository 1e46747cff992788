namespace Fair.Game.Common;

/// <summary>The file of one type of kept data, whatever the type.</summary>
public interface IDataStorage
{
    void SetData(ISaveData data);

    void Save();

    LocalDataErrorCode Load(bool suppressErrors = false);

    void Delete();
}
