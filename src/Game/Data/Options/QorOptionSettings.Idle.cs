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

    /// <summary>Loads the player's rotation lock. Each run starts without it until this is called.</summary>
    public ScreenRotationType LoadOptionScreenRotation() => screenRotation = (ScreenRotationType)Stored(RotationKey, 0);

    public void ExecScreenLockHorizontal(bool flag) => Screen.AllowLandscapeLeft = Screen.AllowLandscapeRight = !flag;

    public void ExecScreenLockVertical(bool flag) => Screen.AllowPortrait = Screen.AllowUpsideDown = !flag;
}
