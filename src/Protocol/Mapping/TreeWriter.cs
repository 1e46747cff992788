/*
 * Gathers the calls of an encoder into a QevValue tree. Put decides where a value goes: into
 * Result when nothing is open, under the last given name in a document, or at the end of an array.
 * Result is complete once the outermost container is closed.
 */
namespace Fair.Protocol;

/// <summary>Builds a tree of values from what a record writes.</summary>
internal sealed class TreeWriter : IQevWriter
{
    private readonly Stack<QevValue> open = [];
    private string name = "";

    public QevValue Result { get; private set; } = QevNull.Null;

    public void EncodeNull() => Put(QevNull.Null);
    public void Encode(int value) => Put(value);
    public void Encode(long value) => Put(value);
    public void Encode(float value) => Put(value);
    public void Encode(double value) => Put(value);
    public void Encode(bool value) => Put(value);
    public void Encode(string? value) => Put(value);
    public void Encode(byte[]? value) => Put(value);
    public void Encode(DateTime value) => Put(value);
    public void Encode(QevValue? value) => Put(value ?? QevNull.Null);

    public void OpenDocument(int count) => Open(new QevDocument(count));
    public void Name(WireName name) => this.name = name.Text;
    public void Name(string name) => this.name = name;

    public void OpenArray(int count) => Open(new QevArray(count));
    public void Item() { }

    public void Close() => open.Pop();

    private void Open(QevValue container)
    {
        // Has to come before the push, since Put places into the innermost open container, and
        // before the container's own members overwrite name.
        Put(container);
        open.Push(container);
    }

    private void Put(QevValue value)
    {
        // A second value at the top level replaces the first.
        if (!open.TryPeek(out var container)) Result = value;
        else if (container is QevDocument document) document[name] = value;
        else container.AsArray!.Add(value);
    }
}
