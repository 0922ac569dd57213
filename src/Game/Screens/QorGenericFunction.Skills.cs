/*
 * Declares skill lookups by job and item id, and leader skill lookups by item id alone. Each body
 * consists of a throw of NotImplementedException, so a call reads no argument, changes no state
 * and hands back no value. The methods don't call one another and need no order.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public string GetSkillName(int jobId, int equipItemId) => throw new NotImplementedException();

    public string GetSkillNamePreview(int jobId, int equipItemId, int previewLoopIndex) => throw new NotImplementedException();

    public int GetSkillPreviewLoopCount(int jobId, int equipItemId) => throw new NotImplementedException();

    public string GetSpecialSkillIcon(int JobID, int ItemID) => throw new NotImplementedException();

    public string GetLeaderSkillNameText(int itemId) => throw new NotImplementedException();

    public int GetLeaderSkillNameID(int itemId) => throw new NotImplementedException();

    public string GetLeaderSkillInfoText(int itemId) => throw new NotImplementedException();

    /// <summary>
    /// The number of arguments alone picks between this and the overload without a level.
    /// </summary>
    public string GetLeaderSkillInfoText(int itemId, int level) => throw new NotImplementedException();

    public int GetLeaderSkillInfoID(int itemId) => throw new NotImplementedException();
}
