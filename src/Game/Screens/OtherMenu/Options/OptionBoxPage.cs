namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>A page of options with a box for each.</summary>
public abstract class OptionBoxPage : QorOtherBase
{
    protected static int Number(CheckBox box) => box.IsChecked ? 1 : 0;
}
