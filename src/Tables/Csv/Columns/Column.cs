using System.Reflection;

namespace Fair.Tables.Csv;

/// <summary>Fills one property of a row class from a cell.</summary>
internal abstract class Column(PropertyInfo inMember, Column? inParent)
{
    protected PropertyInfo Member => inMember;

    public string Name => inMember.Name;

    public virtual bool IsArray => false;

    public virtual IReadOnlyList<Column> Children => [];

    /// <summary>The name as people look for it: dotted within classes, while items of an array go by the array's own name.</summary>
    public string FullPath
    {
        get
        {
            var owner = inParent is { IsArray: true } ? inParent.Parent : inParent;
            return owner is null ? Name : owner.FullPath + "." + Name;
        }
    }

    private Column? Parent => inParent;

    public abstract void Setter(object inRow, string inCell, DiagnasticReporter inReporter);
}
