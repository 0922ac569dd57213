namespace Vantoria.Game.Ui;

/// <summary>Numbers behind a sign, each made once: icons of long lists come and go while the player scrolls.</summary>
sealed class SignedNumbers(char sign)
{
    readonly Dictionary<int, string> texts = [];

    public string this[int number] => texts.TryGetValue(number, out var text) ? text : texts[number] = $"{sign}{number}";
}
