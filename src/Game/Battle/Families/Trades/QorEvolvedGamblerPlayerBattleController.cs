/*
 * Holds the settings and state of a unit whose attack is a card that the player selects. Skill
 * names are sorted by card kind and, within a kind, by five slots, with separate sets for the
 * player and for NPCs. The internal flags follow one selection: a card is open, a skill is in use,
 * or the card is still scaling out.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Deals cards; the player turns one.</summary>
[StillToCome]
public partial class QorEvolvedGamblerPlayerBattleController : QorEvolvedPlayerBattleController
{
    public string cardPrefabName = "";
    public string skillBeforeName = "", skillBeforeNPCName = "";
    public string skillAfterName = "";
    public float selectMaxTime = 5;
    public float groundCollisionLockTime = 0.1f;
    /// <summary>
    /// With these defaults the three rates sum to 96; changing one changes the sum, so weigh them
    /// together.
    /// </summary>
    public int blackCardRate = 16, platinumCardRate = 32, goldCardRate = 48;
    /// <summary>
    /// A new array holds five nulls, not empty strings, so an unfilled slot must be checked before
    /// its name is used.
    /// </summary>
    public string[] normalCardSkillNames = new string[5], goldCardSkillNames = new string[5], platinumCardSkillNames = new string[5],
        blackCardSkillNames = new string[5];
    public string[] normalNpcCardSkillNames = new string[5], goldNpcCardSkillNames = new string[5], platinumNpcCardSkillNames = new string[5],
        blackNpcCardSkillNames = new string[5];
    public MilionairePreviewSkillSetting[] previewSkillSettings = [], previewNpcSkillSettings = [];
    public string[] targetStringNames = [];
    public string arrivalSkillName = "", selectSkillName = "";
    public string[] cardSkillEffectNames = new string[4];
    public string[] countDownSkillEffectNames = new string[5];
    public Vector3 countDownPosition;
    public float waitFadeOut = 1;
    public float arrivalSkillWaitTime = 0.3f;
    /// <summary>
    /// These five sum to 96 as well: 8 + 32 + 40 + 8 + 8.
    /// </summary>
    public int shinBlackCardRate = 8, shinPlatinumCardRate = 32, shinGoldCardRate = 40, royalCardRate = 8, infinityCardRate = 8;
    public int NUM_RELOAD_CARDS_MAX = 5;
    public int NUM_RELOAD_CARDS_THREE = 3;

    /// <summary>
    /// Null while no card object exists.
    /// </summary>
    internal SceneObject? cardObject;
    internal bool collisionAttackFlag;
    internal bool selectCardNow;
    internal bool useSkill;
    internal bool waitingScaleOut;
    internal int numReloadSetCards;

    public enum EvoGamblerSkillType
    {
        arrivalSkill = 0,
        selectSkill = 1,
        cardSkillEffect = 2,
        countDownSkillEffect = 3,
    }

    public class MilionairePreviewSkillSetting
    {
        public string skillName = "";
    }
}
