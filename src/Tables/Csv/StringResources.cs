/*
 * Holds the message texts of the sheet reader. CsvStream, ScalarColumn and DataModel fill the
 * numbered placeholders through string.Format, so each number must keep its meaning when a text is
 * reworded.
 */
namespace Fair.Tables.Csv;

/// <summary>What the reader tells the people who write the sheets.</summary>
internal static class StringResources
{
    public const string NotFoundHeaderRowIndex =
        "Header Row를 찾을 수 업습니다. (CsvSerializerSettings.FirstColumnName 값(default:\"Id\")을 확인해주세요.)";

    public const string UnclosedQuotes = "CSV 파일 읽기에 실패했습니다. line.{0}";
    public const string InvalidFormat = "invalid csv file format!";
    public const string ShortRow = "셀이 부족한 행입니다. cells:{0}, header:{1}";

    public const string UnexpectedColumnType = "알 수 없는 ColumnType입니다. path:{0}, type:{1}";
    public const string MissingMemberExceptionHeadline = "{0}] 알 수 없는 Header가 존재합니다.";
    public const string RemainUnbindedColumn = "CSV Header와 매칭되지 않는 TableData 필드가 존재합니다. {0}";
    public const string UnexpectedHeader = "TableData에서 확인 할 수 없는 CSV Header가 있습니다. {0}";

    /// <summary>
    /// ScalarColumn chooses between this text and TryParseFailed by the column's type and fills
    /// either with the same arguments: path, type name and cell.
    /// </summary>
    public const string EnumTryParseFailed = "[{0}] 알 수 없는 Enum 값입니다. enumType:{1}, value:[{2}]";
    public const string TryParseFailed = "[{0}] {1}.TryParse에 실패했습니다. value:[{2}]";
    public const string ArrayParseFailed = "[{0}] 테이블의 {1}.TryParse에 실패했습니다. Column : [{2}], value:[{3}]";
    public const string ValueOutOfRange = "[{0}] Range를 벗어났습니다. value:[{1}], range:({2} ~ {3})";
}
