namespace Fair.Protocol;

/// <summary>A record that turns itself into a value and back.</summary>
public interface IQev
{
    QevValue ToQev(O2QContext context);

    void FromQev(QevValue value);
}
