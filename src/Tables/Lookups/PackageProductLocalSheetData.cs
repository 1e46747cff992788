namespace Fair.Tables;

/// <summary>What is in the packages.</summary>
public sealed class PackageProductLocalSheetData(DataContainer<PackageProductInfo> inPackages)
{
    public DataContainer<PackageProductInfo> SheetData => inPackages;
}
