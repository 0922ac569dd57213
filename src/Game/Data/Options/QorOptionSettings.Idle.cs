namespace Vantoria.Game.Data.Options;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorOptionSettings
{
    void SetTargetItemId(int id) => SetTargetItemId(id, LastSlot);

    void SetTargetMixedRecipeId(int id) => SetTargetMixedRecipeId(id, LastSlot);

    /// <summary>The sum of a turn is not shown as a number of its own.</summary>
    public bool IsShownTotalDamageGUI() => false;

    public void ReflectionOptionLanguage(LanguageType languageType) => LoadingFontAsset = false;

    public void StartLoadFontAsset(string fontTextName, string fontTextureName) => LoadingFontAsset = false;

    public void ExecScreenLockHorizontal(bool flag) => Screen.AllowLandscapeLeft = Screen.AllowLandscapeRight = !flag;

    public void ExecScreenLockVertical(bool flag) => Screen.AllowPortrait = Screen.AllowUpsideDown = !flag;
}
