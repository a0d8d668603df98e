/*
 * Turns a VCPlanTabla into a table with its fields, indexes and links inside a box.
 * ConstruyeTabla() sets the type and the parent first, because the later steps ask the table for
 * them. A master then gets its key. The name goes into a field of the table itself or, for an
 * extension, stays in the parent and is reached through complex indexes. Optional fields and links
 * to masters come last, for all types.
 */
#include "constructortabla.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/parteindicecomplejo.h"
#include "model/vcmapobjdetabla.h"
#include "vcnuevatablawizard.h"

// The order must be that of VCPlanTabla::EIndiceNombre, whose values are used as row numbers.
// Ordinary tables use the creation function of a row; extensions use its identifier suffix and
// type instead.
static const struct {
    VCMapObjeto *(*pCrea)(VCMapObjeto *pTabla);
    char const *pszID;
    EMITipoIndice eTipo;
} aIndicesDelNombre[VCPlanTabla::NumeroIndicesNombre] = {
    {CrearIndiceNombre, "NAME", EMITipoIndice::AceptaRepetidas},
    {CrearIndicePalabras, "WORDS", EMITipoIndice::Palabras},
    {CrearIndiceTrozos, "PARTS", EMITipoIndice::TrozosDePalabras},
};

static void ConstruyeClave(VCMapObjeto *pTabla, VCPlanTabla const &plan)
{
    // Tree keys are text, so automatic numbering is dropped for them even if the plan asks for it.
    const bool bArbol = plan.eTipo == EMITipoTabla::MaestroClaveArbolada;
    const auto eModo = plan.bNumeracionAutomatica && !bArbol ? EMIModoGenerarClaves::SiguienteAlUltimo : EMIModoGenerarClaves::No;
    VCMapObjeto *pCodigo = CrearCampoCodigo(pTabla, eModo);
    pCodigo->SetNombres(plan.campoCodigo);
    if (bArbol)
        SetTipoCampo(pCodigo, EMITipoCampo::Alfa40);
    // An extension keeps the length that CrearCampoCodigo() gave the field. The plan's length
    // isn't meant for it: the wizard passes 0 there.
    if (plan.eTipo != EMITipoTabla::MaestroExtension)
        SetLongitudCampo(pCodigo, plan.nLongitudClave);
    CrearIndiceCodigo(pTabla)->SetNombres(plan.indiceCodigo);
}

bool EscribeEnLatin(QString const &szNombre)
{
    // Digits, spaces and signs are accepted, so "Zona 3" passes, while one Cyrillic letter is
    // enough to fail. An empty name leaves the decision to the language alone.
    const QLocale::Script eEscritura = QLocale().script();
    return (eEscritura == QLocale::LatinScript || eEscritura == QLocale::AnyScript)
        && std::all_of(szNombre.begin(), szNombre.end(), [](QChar c) { return !c.isLetter() || c.script() == QChar::Script_Latin; });
}

// True: the usual alphabet of name fields has all letters of the user's language and of this text.
static bool BastaElAlfabetoDeNombres(QString const &szNombre)
{
    // A Latin script isn't enough. German isn't in this list, so a German user gets a UTF-16 name
    // field although EscribeEnLatin() is true.
    static const QVector<QLocale::Language> lenguas {QLocale::C, QLocale::Spanish, QLocale::English, QLocale::French, QLocale::Italian,
        QLocale::Catalan, QLocale::Galician, QLocale::Basque, QLocale::Dutch};
    return lenguas.contains(QLocale().language()) && EscribeEnLatin(szNombre);
}

static void ConstruyeDescripcion(VCMapObjeto *pTabla, VCPlanTabla const &plan)
{
    VCMapObjeto *pNombre = CrearCampoNombre(pTabla);
    pNombre->SetNombres(plan.campoNombre);
    // There is no text of the field yet to examine, so the table's own name serves as a sample of
    // what users will write.
    const bool bTodasLasLetras = !BastaElAlfabetoDeNombres(pTabla->GetNombre());
    if (bTodasLasLetras) {
        // Read the length before changing the type. UTF-16 needs two bytes per character, so a
        // field with 40 characters becomes one of 80 bytes.
        const int nCaracteres = GetLongitudCampoEnMemoria(pNombre);
        SetTipoCampo(pNombre, EMITipoCampo::AlfaUTF16);
        SetLongitudCampo(pNombre, 2 * nCaracteres);
    }
    for (int n = 0; n < VCPlanTabla::NumeroIndicesNombre; n++) {
        if (!plan.aIndicesNombre[n])
            continue;
        VCMapObjeto *pIndice = aIndicesDelNombre[n].pCrea(pTabla);
        pIndice->SetNombres(*plan.aIndicesNombre[n]);
        // Three cases: with the usual alphabet the index part stays as created; with UTF-16 and
        // Latin letters it is converted to Alfa64; with UTF-16 and another script it isn't
        // converted, as Alfa64 would lose the letters.
        if (n == VCPlanTabla::eAlfabetico && bTodasLasLetras && EscribeEnLatin(pTabla->GetNombre())) {
            VCMapObjeto *pParte = GetParteIndice(pIndice, 0);         // searches ignore upper and lower case
            pParte->SetDataPropiedad(FilaParteIndice::Conversion, qint8(EMIConversionParteIndice::Alfa64));
            pParte->SetDataPropiedad(FilaParteIndice::Longitud, ushort(12));
        }
    }
}

static VCMapObjeto *ConstruyeIndiceComplejo(VCMapObjeto const *pTabla, int nIndice)
{
    auto const &fila = aIndicesDelNombre[nIndice];
    const bool bAlfabetico = nIndice == VCPlanTabla::eAlfabetico;
    // A complex index is an object of the box, not of the table, so it has to be tied to the table
    // by reference below. For the table CLIENTES the alphabetical one is identified as
    // CLIENTES_NAME.
    VCMapObjeto *pIndice = pTabla->GetCaja()->NewObjeto(EMITipoMapObjeto::IndiceComplejo);
    const QString szID = QStringLiteral("%1_%2").arg(pTabla->GetIdentificador().GetTexto(), QLatin1String(fila.pszID));
    const QString szClase = bAlfabetico ? VCNuevaTablaWizard::tr("Alfabético") : TipoIndice_GetDescripcion(int(fila.eTipo));
    pIndice->SetIdentificador(VCIdentificadorPrimario(szID), true);
    pIndice->SetNombres(VCStringsMapIdiomas(QStringLiteral("%1: %2").arg(pTabla->GetNombre(), szClase)));
    static_cast<VCMapObjDeTabla *>(pIndice)->SetTablaAsociada(pTabla->GetFullID());
    SetTablaBusquedasIndiceComplejo(pIndice, pTabla->GetFullID());
    SetTipoIndiceComplejo(pIndice, fila.eTipo);

    VCMapObjeto *pParte = pIndice->NewObjeto(EMITipoMapObjeto::ParteIndiceComplejo);
    // The extension has no name of its own. The formula follows its key ID to the parent's record
    // and takes NAME there.
    SetCampoParteIndiceComplejo(pParte, VCFormula(QStringLiteral("#ID.NAME")));
    SetModoParteIndiceComplejo(pParte, bAlfabetico ? EMIModoParteIndice::CampoPorcion : EMIModoParteIndice::CampoCompleto);
    VCMapObjeto const *pPadre = GetMapTablaDatosPadre(pTabla), *pNombre = pPadre ? GetCampoNombre(pPadre) : nullptr;
    // Conversion is skipped if the parent's name field is UTF-16 and the parent's name isn't
    // Latin. If there is no parent or name field to look at, the index converts.
    const bool bConvierte = bAlfabetico && (!pNombre || GetTipoCampo(pNombre) != EMITipoCampo::AlfaUTF16 || EscribeEnLatin(pPadre->GetNombre()));
    SetConversionParteIndiceComplejo(pParte, bConvierte ? EMIConversionParteIndice::Alfa64 : EMIConversionParteIndice::Ninguna);
    // Only the alphabetical index takes a portion of the field and needs a length: 12 bytes
    // converted, or 16 bytes of UTF-16, which are 8 characters.
    if (bAlfabetico)
        SetLongitudPorcionParteIndiceComplejo(pParte, bConvierte ? 12 : 16);
    return pIndice;
}

static void ConstruyeIndiceDeCampo(VCMapObjeto *pCampo, EMITipoIndice eTipo)
{
    // The index copies the identifier and names of the field, so the field must have its final
    // identifier before this call.
    VCMapObjeto *pIndice = CrearIndice(pCampo->GetObjetoPadre(), eTipo);
    pIndice->SetIdentificadorOnly(pCampo->GetIdentificador(), true);
    pIndice->SetNombres(pCampo->GetNombres());
    CrearParteIndiceCampoCompleto(pIndice, pCampo);
}

// Sets an identifier if the name has no letters for one, as in Chinese. Formulas need it.
static VCMapObjeto *Identifica(VCMapObjeto *pCampo, char const *pszID)
{
    // The test is on the identifier that the name would produce. A name such as "Fecha" produces
    // one, and the field is left alone.
    if (VCIdentificadorPrimario(pCampo->GetNombre()).IsEmpty())
        pCampo->SetIdentificadorOnly(VCIdentificadorPrimario(pszID), true);
    return pCampo;
}

static void ConstruyeCamposOpcionales(VCMapObjeto *pTabla, VCPlanTabla const &plan)
{
    if (plan.eFecha != VCPlanTabla::eSinCampo) {
        VCMapObjeto *pFecha = Identifica(CrearCampo(pTabla, EMITipoCampo::Fecha, VCNuevaTablaWizard::tr("Fecha")), "DATE");
        // Many records can share a date, so this index accepts repeated values, unlike the
        // telephone index below.
        if (plan.eFecha == VCPlanTabla::eCampoEIndice)
            ConstruyeIndiceDeCampo(pFecha, EMITipoIndice::AceptaRepetidas);
    }
    if (plan.bObservaciones)
        Identifica(CrearCampoObjeto(pTabla, EMITipoCampoObjeto::TextoEnriquecido, VCNuevaTablaWizard::tr("Observaciones")), "REMARKS");
    if (plan.bFoto)
        Identifica(CrearCampoObjeto(pTabla, EMITipoCampoObjeto::Dibujo, VCNuevaTablaWizard::tr("Foto")), "PHOTO");
    if (plan.eTelefono != VCPlanTabla::eSinCampo) {
        VCMapObjeto *pTelefono = Identifica(CrearCampo(pTabla, EMITipoCampo::Alfa40, VCNuevaTablaWizard::tr("Teléfono")), "TELEPHONE");
        SetLongitudCampo(pTelefono, 8);                  // twelve characters
        if (plan.eTelefono == VCPlanTabla::eCampoEIndice)
            ConstruyeIndiceDeCampo(pTelefono, EMITipoIndice::ClaveUnica);
    }
}

VCMapObjeto *ConstruyeTabla(VCMapCaja *pCaja, VCPlanTabla const &plan, QList<VCMapObjeto *> &indicesComplejos)
{
    const bool bExtension = plan.eTipo == EMITipoTabla::MaestroExtension;
    VCMapObjeto *pTabla = pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pTabla->SetIdentificador(plan.id, true);
    pTabla->SetNombres(plan.plural);
    SetNombreSingularTabla(pTabla, plan.singular);
    SetTipoTabla(pTabla, plan.eTipo);
    // Must come before the indexes of an extension, which look up the parent through this
    // property.
    if (bExtension || plan.eTipo == EMITipoTabla::SubMaestro)
        pTabla->SetDataPropiedad(FilaTabla::TablaDeDatosPadre, plan.padre);
    if (EsTablaMaestra(pTabla))
        ConstruyeClave(pTabla, plan);
    // A table that isn't a master gets neither key nor description, whatever the plan says about
    // them.
    if (EsTablaMaestra(pTabla) && !bExtension)
        ConstruyeDescripcion(pTabla, plan);
    for (int n = 0; bExtension && n < VCPlanTabla::NumeroIndicesNombre; n++) {
        if (plan.aIndicesNombre[n])
            indicesComplejos.append(ConstruyeIndiceComplejo(pTabla, n));
    }
    ConstruyeCamposOpcionales(pTabla, plan);
    for (VCIdentificadorRef const &maestro : plan.maestros) {
        // A master that is no longer in the registry is skipped without a message, and the table
        // is still created.
        if (VCMapObjeto *pMaestro = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, maestro))
            CrearEnlace(pMaestro, pTabla, false);
    }
    return pTabla;
}
