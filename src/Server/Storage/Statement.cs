using Microsoft.Data.Sqlite;

namespace Fair.Server;

/// <summary>A prepared statement. Its values are called $1, $2 and so on.</summary>
internal sealed class Statement : IDisposable
{
    private readonly SqliteCommand command;

    public Statement(SqliteConnection inConnection, string inText)
    {
        command = inConnection.CreateCommand();
        command.CommandText = inText;
        for (int number = 1; inText.Contains($"${number}"); number++)
            command.Parameters.Add(new SqliteParameter { ParameterName = $"${number}" });
    }

    /// <summary>Gives the number of rows that changed.</summary>
    public int Run(params ReadOnlySpan<object> inValues)
    {
        Bind(inValues);
        return command.ExecuteNonQuery();
    }

    /// <summary>The first value of the first row; none if there is no row.</summary>
    public T? One<T>(params ReadOnlySpan<object> inValues)
    {
        Bind(inValues);
        return command.ExecuteScalar() is T value ? value : default;
    }

    /// <summary>The first value of every row.</summary>
    public List<T> All<T>(params ReadOnlySpan<object> inValues)
    {
        Bind(inValues);
        using var reader = command.ExecuteReader();
        var values = new List<T>();
        while (reader.Read()) values.Add(reader.GetFieldValue<T>(0));
        return values;
    }

    public void Dispose() => command.Dispose();

    private void Bind(ReadOnlySpan<object> inValues)
    {
        for (int i = 0; i < inValues.Length; i++) command.Parameters[i].Value = inValues[i];
    }
}
