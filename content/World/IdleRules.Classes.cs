/*
 * Finds component classes of the game assembly that neither a template nor code puts to use.
 * FindParts sets the classes of the packed components against those that MadeParts reads from the
 * compiled code, both widened by WithBases to their base classes. What remains is split by
 * namespace and judged against two tables of excuses. MadeParts doesn't run or search source: it
 * goes through the generic method calls recorded in the metadata of both assemblies and keeps the
 * names of their type arguments.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace Vantoria.Content.World;

// Classes that no template has and no code creates.
internal static partial class IdleRules
{
    /// <summary>
    /// Simple class names, as FindParts compares them with type.Name. By nameof they follow a
    /// renamed class, and a deleted one stops the build. Only classes in battle namespaces are
    /// judged here; the others need their excuse in screenParts.
    /// </summary>
    static readonly Excuses<string> parts = new()
    {
        {
            "for trying things out in a scene of one's own", nameof(QorBattleControllerTest), nameof(QorPetTest), nameof(QorSkillManagerTest),
            nameof(QorSkillTest), nameof(QorSkillOnceDisplay), nameof(QorBattleResult), nameof(QorSceneGUIBase)
        },
        {
            "backgrounds for great attacks: cut-ins bring their own", nameof(QorBattleUltimateBG2), nameof(QorBattleMoveUltimateBG),
            nameof(QorBattleHaganeBG), nameof(QorBattleMikuBG), nameof(QorBattleEvaBG), nameof(QorBattleVerozaBG), nameof(QorBattleDevilZedareBG),
            nameof(QorReplaseShader)
        },
        {
            "looks for landscapes: these are lit and moved by their materials", nameof(QorLensFlareChanger), nameof(QorMaterialTextureController),
            nameof(QorRendererScaleFadeOut),
            nameof(QorRendererScaleSwitcher), nameof(QorStageAnimationSync), nameof(QorStageMaterialChanger), nameof(QorVirticalCameraOffset),
            nameof(QorWaveBGScroller),
            nameof(QorStage2_AllComponentsSet)
        },
        {
            "looks for effects and labels: these are made without them", nameof(QorIconMoveEffectController), nameof(QorLyricDataStoreTitleSetting),
            nameof(QorBattleSkillGUI), nameof(QorPrincessSkillFlashTween), nameof(QorSSSAlienBuffIconSetting), nameof(QorTrailRenderer),
            nameof(QorTrailColorRenderer), nameof(QorCameraProjection), nameof(QorObjectPosFix)
        },
        { "countdowns are labels here, and no particles", nameof(QorParticleManagerCountDown) },
        { "the scenery of a wave stands there from the beginning, and so do its ships", nameof(QorPutShip), nameof(QorPutAssetObject), nameof(QorWavePrivateObject) },
        {
            "whatever hangs above a foe falls by a skill of its own: on a rope it would swing onto the nearest board", nameof(QorSkillExForceElement),
            nameof(QorSkillSpringJointElement), nameof(QorSkillUnlinkSpringElement2)
        },
        { "the second kind does the same, for several effects", nameof(QorReducePercentDamageData) },
        { "an effect has the same picture wherever it is seen", nameof(QorOverwriteBuffIconData) },
        { "no tickets are sold in a battle", nameof(QorBattleContinueTicketShopGUI) },
        { "takes notice of sums that are shown elsewhere", nameof(QorBattleTotalDamageManagerGUI) },
    };

    /// <summary>
    /// Classes of units and elements that no template has, and other components that no code creates. Base classes count as used with their heirs.
    /// </summary>
    internal static IEnumerable<Problem> FindParts(IEnumerable<Component> packed)
    {
        var types = typeof(GameAssembly).Assembly.GetTypes();
        // Screens are shipped with the program and not read here: code that creates such a part names its class.
        var names = MadeParts();
        // Code is matched by simple name, without namespace: if two classes share a name, a call
        // that names one marks both as made.
        var (onTemplates, made) = (WithBases(packed.Select(part => part.GetType())), WithBases(types.Where(type => names.Contains(type.Name))));
        // Units and skill elements have to be on a template, even if code names them. For any
        // other component, either a template or a call is enough.
        var idle = types.Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(Component)) && !onTemplates.Contains(type)
                && (type.IsSubclassOf(typeof(QorBattleController2)) || type.IsSubclassOf(typeof(QorSkillBaseElement2)) || !made.Contains(type)))
            .ToLookup(type => type.Namespace!.StartsWith("Vantoria.Game.Battle"), type => type.Name);
        // Prefix decides the table: Vantoria.Game.Battle.Families.Bakers goes to parts. A lookup
        // gives an empty sequence for a missing key, so either side may have no idle classes.
        return [.. parts.Judge("Classes", idle[true], "no template has it"), .. screenParts.Judge("Parts of screens", idle[false], "no screen has it")];
    }

    static HashSet<Type> WithBases(IEnumerable<Type> used)
    {
        var all = new HashSet<Type>();
        foreach (var type in used)
        {
            // The work is done in the condition. A type already in the set came in with all its
            // bases, so the climb can stop there. It only goes upwards: a used base doesn't make
            // its heirs used.
            for (var one = type; one != null && all.Add(one); one = one.BaseType)
            {
            }
        }
        return all;
    }

    /// <summary>Names of the classes that code adds to an object by <c>With</c>, <c>Add</c> and their like.</summary>
    static HashSet<string> MadeParts()
    {
        var made = new HashSet<string>();
        // Both are read from disk, so each assembly needs a file at its Location. A part may be
        // created from either of them.
        foreach (var code in (Assembly[])[typeof(IdleRules).Assembly, typeof(GameAssembly).Assembly])
        {
            using var file = new PEReader(File.OpenRead(code.Location));
            var names = file.GetMetadataReader();
            // Metadata rows count from 1. Each row of MethodSpec is a generic method with its type
            // arguments, as in a call of With for one class; it shows that the call is written,
            // not that it ever runs.
            for (var i = 1; i <= names.GetTableRowCount(TableIndex.MethodSpec); i++)
            {
                var call = names.GetMethodSpecification(MetadataTokens.MethodSpecificationHandle(i));
                if (!MayMake(names, call.Method))
                    continue;
                var types = names.GetBlobReader(call.Signature);
                types.ReadSignatureHeader();
                // The header and the count have to be read first, as the reader only moves
                // forward. The loop ends at the first argument that isn't a plain class or value
                // type, such as int or an array: for a class followed by int the class is kept,
                // for int followed by a class nothing is. Enums get in as well, but do no harm,
                // since FindParts only looks at components.
                for (var count = types.ReadCompressedInteger(); count > 0 && types.ReadSignatureTypeCode() == SignatureTypeCode.TypeHandle; count--)
                    made.Add(NameOf(names, types.ReadTypeHandle()));
            }
        }
        return made;

        // Lists of a part and questions about it name its class, too.
        static bool MayMake(MetadataReader names, EntityHandle method)
        {
            StringHandle name;
            if (method.Kind == HandleKind.MemberReference)
            {
                var member = names.GetMemberReference((MemberReferenceHandle)method);
                // A method from another assembly counts only if it belongs to an ordinary,
                // non-generic type outside System. This keeps out LINQ calls such as OfType, which
                // name a class without creating it.
                if (member.Parent.Kind != HandleKind.TypeReference
                    || names.GetString(names.GetTypeReference((TypeReferenceHandle)member.Parent).Namespace).StartsWith("System"))
                    return false;
                name = member.Name;
            }
            else
            {
                // The method is defined in the assembly being read, so its name alone decides.
                name = names.GetMethodDefinition((MethodDefinitionHandle)method).Name;
            }
            // The var pattern always matches and only gives the name to the tests after it. With
            // and Add pass; GetComponent doesn't, because looking for a part is no proof that
            // somebody made it.
            return names.GetString(name) is var operation && operation is not ("Alive" or "All" or "First") && !operation.StartsWith("Get")
                && !operation.StartsWith("Find");
        }

        // A class is a reference if it comes from another assembly and a definition if it is in
        // the one being read, so both kinds are needed to name game classes from either side.
        static string NameOf(MetadataReader names, EntityHandle type) => type.Kind switch
        {
            HandleKind.TypeReference => names.GetString(names.GetTypeReference((TypeReferenceHandle)type).Name),
            HandleKind.TypeDefinition => names.GetString(names.GetTypeDefinition((TypeDefinitionHandle)type).Name),
            _ => "",
        };
    }
}
