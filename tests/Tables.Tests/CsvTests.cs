/*
 * Pins down how CSV text is cut into cells, matched to properties through its header and turned
 * into values. RowsOf stops at the raw cells of CsvStream, Read goes on through CsvConvert to
 * typed rows, and ReadValue narrows that to one cell. Tests share no DiagnasticReporter, so the
 * counts and line numbers they check come from their own text.
 */
using Fair.Tables.Csv;

namespace Fair.Tables.Tests;

public sealed class CsvTests
{
    /// <summary>
    /// Blanks before a cell go, while blanks after it and a leading tab stay. A quoted part
    /// replaces what surrounds it, so ab"cd"ef gives cd, and doubled or backslashed quotes inside
    /// it are kept as written. A last cell that ends in a blank keeps its quotes.
    /// </summary>
    [Theory]
    [InlineData("1,abc,3", "1", "abc", "3")]
    [InlineData("1,,3", "1", "", "3")]
    [InlineData("1,2,", "1", "2", "")]
    [InlineData("1,  abc  ,3", "1", "abc  ", "3")]
    [InlineData("1,\tabc,3", "1", "\tabc", "3")]
    [InlineData("1,\"a,b\",3", "1", "a,b", "3")]
    [InlineData("1,\"a\"\"b\",3", "1", "a\"\"b", "3")]
    [InlineData("1,ab\"cd\"ef,3", "1", "cd", "3")]
    [InlineData("1,2,  \"x\" ", "1", "2", "\"x\" ")]
    [InlineData("1,\"a\\\"b,c\\\"d\",3", "1", "a\\\"b,c\\\"d", "3")]
    public void CutsARowIntoCells(string row, params string[] cells)
    {
        var reporter = new DiagnasticReporter();
        Assert.Equal(cells, RowsOf(row, reporter).Single());
        Assert.Equal(0, reporter.Count);
    }

    [Fact]
    public void AnOpenQuoteGoesOnInTheNextLineThatHoldsSomething()
    {
        var reporter = new DiagnasticReporter();
        // The blank line inside the quotes vanishes and the break becomes \n, whereas a lone \r
        // outside quotes ends the row.
        Assert.Equal([["1", "a\nb", "2"], ["3", "", ""]], RowsOf("1,\"a\r\n\r\nb\",2\r3,,", reporter));
        Assert.Equal(0, reporter.Count);
    }

    [Fact]
    public void AQuoteThatNeverClosesIsReportedAndStillGivesARow()
    {
        var reporter = new DiagnasticReporter();
        Assert.Single(RowsOf("1,\"a,2\n3", reporter));
        Assert.Equal(2, reporter.Count);
    }

    [Fact]
    public void DataBeginsAtAFixedLineWhereverTheHeaderStands()
    {
        var settings = new CsvSerializerSettings { DataStartLine = 5 };
        // Counting only lines that hold something, the fifth is the row with Id 1. Lines still
        // counts the blank ones, hence 7 and 8.
        var (sheet, result) = Read<Lamp>("a comment\n\n\nanother\n Grade,x\nId,Grade,Lit,Marks,~note\n1,3,1,,\n2,4,0,,", settings);
        Assert.True(result);
        Assert.Equal([1, 2], sheet!.Rows.Select(row => row.Id));
        Assert.Equal([7, 8], sheet.Lines);
    }

    [Fact]
    public void ColumnsMayStandInAnyOrderAndArraysMayRepeatTheirName()
    {
        // The first Marks column wins, so the 9 is dropped. The nameless column is accepted here
        // because it comes last; between others it is an error.
        var (sheet, result) = Read<Lamp>("Id,~note,Marks,Marks,Lit,Grade,\n7,x,1|2,9,TRUE,RARE,");
        Assert.True(result);
        var row = sheet!.Rows.Single();
        Assert.Equal((7, eGradeType.RARE, true), (row.Id, row.Grade, row.Lit));
        Assert.Equal([1, 2], row.Marks);
    }

    [Theory]
    [InlineData("Id,Lit,Marks", "Grade")]
    [InlineData("Id,Grade,Lit,Marks,Memo", "Memo")]
    [InlineData("Id,Grade,Grade,Lit,Marks", "Grade")]
    [InlineData("Id,Grade,,Lit,Marks", "")]
    [InlineData("Id,grade,Lit,Marks", "grade")]
    public void AHeaderThatDoesNotMatchNamesTheColumn(string header, string column)
        => Assert.EndsWith("- " + column, Assert.Throws<CsvMissingMemberException>(() => Read<Lamp>(header + "\n1,,,,,")).Message);

    [Fact]
    public void ASheetWithoutAHeaderSaysSo() => Assert.Throws<CsvNotFoundHeaderRowException>(() => Read<Lamp>("1,RARE,1,"));

    [Fact]
    public void EveryBadCellAndShortRowIsReportedWithItsLine()
    {
        var (sheet, result) = Read<Lamp>("Id,Grade,Lit,Marks\n1.5,rare,yes,1|x|3\n\n2,RARE,1,1||3\n3,RARE");
        Assert.False(result);
        Assert.Equal([2, 2, 2, 2, 5], result.Errors.Select(error => error.Line));
        Assert.Equal([0, 2], sheet!.Rows.Select(row => row.Id));
        Assert.All(sheet.Rows, row => Assert.Equal([1, 3], row.Marks));
    }

    /// <summary>
    /// A null stands for a refused cell. An empty cell counts as 0, and 2147483648 is one more than
    /// an int can hold.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("-7", -7)]
    [InlineData("\"12,345\"", 12345)]
    [InlineData("7 ", null)]
    [InlineData("2147483648", null)]
    public void WholeNumbers(string cell, int? value) => Assert.Equal(value, ReadValue(cell, row => row.Whole));

    [Theory]
    [InlineData("0.25", 0.25f)]
    [InlineData("\"1,000.5\"", 1000.5f)]
    [InlineData("1e3", null)]
    [InlineData("NaN", null)]
    public void Fractions(string cell, float? value) => Assert.Equal(value, ReadValue(cell, row => row.Fraction));

    [Theory]
    [InlineData("DIA", eShopItemType.CASH)]
    [InlineData(" CASH ", eShopItemType.CASH)]
    [InlineData("105", eShopItemType.PACKAGE)]
    [InlineData("cash", null)]
    public void Members(string cell, eShopItemType? value) => Assert.Equal(value, ReadValue(cell, row => row.Kind));

    private static List<string[]> RowsOf(string text, DiagnasticReporter reporter)
    {
        var stream = new CsvStream(text);
        stream.SetRow(1);
        var rows = new List<string[]>();
        while (stream.Read()) rows.Add(stream.GetRowData(reporter));
        return rows;
    }

    private static (SheetRows<T>? Sheet, LoadResult Result) Read<T>(string text, CsvSerializerSettings? settings = null)
        where T : class, new()
    {
        var reporter = new DiagnasticReporter();
        // The tuple is built from left to right, so the result is taken after the reading has
        // filled the reporter.
        return (CsvConvert.DeserializeArray<T>(text, reporter, settings), reporter.Result);
    }

    /// <summary>Puts the cell under every column and looks at one; null if that one was refused.</summary>
    private static TValue? ReadValue<TValue>(string cell, Func<Values, TValue> value) where TValue : struct
    {
        // Id is an int too and would otherwise be found in place of Whole.
        string column = typeof(Values).GetProperties()
            .First(property => property.PropertyType == typeof(TValue) && property.Name != "Id").Name;
        // The header names just one property besides Id, so the missing ones must be tolerated.
        var settings = new CsvSerializerSettings { MissingMemberHandling = EMissingMemberHandling.IGNORE };
        var (sheet, result) = Read<Values>($"Id,{column},~end\n1,{cell},", settings);
        return result ? value(sheet!.Rows.Single()) : null;
    }

    private sealed class Lamp
    {
        public int Id { get; init; }
        public eGradeType Grade { get; init; }
        public bool Lit { get; init; }
        public int[] Marks { get; init; } = [];
    }

    private sealed class Values
    {
        public int Id { get; init; }
        public int Whole { get; init; }
        public float Fraction { get; init; }
        public eShopItemType Kind { get; init; }
    }
}
