/*
 * Gives access to a resource tool's template without naming the tool's type arguments.
 */
namespace Fair.Game.Common;

public interface IResourceEditorTool
{
    bool UseTemplate { get; }

    NodeTemplate? TemplateItself { get; set; }
}
