/*
 * Keeps the ids of cleared tutorials as a plain list.
 */
namespace Fair.Protocol;

public sealed class GDTutorial : DataBase
{
    public List<int> clearTutorialIds = [];
}
