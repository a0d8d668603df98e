// Tables in memory. The same tables exist on disk (D_…) and in memory (M_…), and must give the same results.
#include "azar.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/data/componenteactualizacion.h"
#include "libZeltClientRunGui/server/ensayo.h"
#include "memory/vcindicememoria.h"
#include "memory/vcruntablamemclient.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "records/vcregfileinfo.h"
#include <QApplication>
#include <QRandomGenerator>
#include <numeric>
#include <set>

// Creates folders (CARPETAS) with sheets (HOJAS) and tabs (PESTANAS). A folder has the total of its sheets. The codes of
// tabs begin again in each folder. The name of a sheet selects what its triggers do.
static void CreaGemelas(VCMapCaja *pCaja, QByteArray const &baEn, bool bCarpetasEnMemoria, bool bRestoEnMemoria)
{
    // Returns the table it has marked, so that the call can be wrapped around the creation of each
    // table.
    const auto reside = [](VCMapObjeto *pTabla, bool bEnMemoria) {
        pTabla->SetDataPropiedad(FilaTabla::ResideEn, qint8(bEnMemoria));
        return pTabla;
    };
    reside(Maestra(pCaja, baEn + "DIARIO", "Nota", "Notas"), bRestoEnMemoria);
    VCMapObjeto *pCarpetas = reside(Maestra(pCaja, baEn + "CARPETAS", "Carpeta", "Carpetas"), bCarpetasEnMemoria);
    // Numeric fields of 3 bytes hold up to 16777215. The tests use this limit to make a total
    // overflow. SALDO is updated by the system and CUENTA by the triggers of HOJAS, so the two can
    // be compared.
    Campo(pCarpetas, EMITipoCampo::Numerico, "SALDO", "Saldo", 3);
    Campo(pCarpetas, EMITipoCampo::Numerico, "CUENTA", "Cuenta", 3);
    // Lets a test make the folder refuse an update that comes from a sheet: an IMPORTE that brings
    // SALDO to exactly 666 is rejected here, after the sheet's own checks have begun.
    Escribe(CrearTriggerTabla(pCarpetas, EMITipoTrigger::ModificacionAnterior), "If | #SALDO = 666\n    SetRetornoProcesoNo");
    VCMapObjeto *pExtras = reside(NuevaTabla(pCaja, baEn + "EXTRAS", "Extra", "Extras", EMITipoTabla::MaestroExtension, pCarpetas), bRestoEnMemoria);
    CrearCampoCodigo(pExtras, EMIModoGenerarClaves::No);
    CrearIndiceCodigo(pExtras);

    VCMapObjeto *pPestanas = reside(NuevaTabla(pCaja, baEn + "PESTANAS", "Pestaña", "Pestañas", EMITipoTabla::SubMaestro, pCarpetas), bRestoEnMemoria);
    // A code of 1 byte ends at 255, which codigoDesbordado() reaches with a single record.
    SetLongitudCampo(CrearCampoCodigo(pPestanas, EMIModoGenerarClaves::SiguienteAlUltimo), 1);
    CrearIndiceCodigo(pPestanas);

    VCMapObjeto *pHojas = reside(ConVariables(Maestra(pCaja, baEn + "HOJAS", "Hoja", "Hojas")), bRestoEnMemoria);
    const VCIdentificadorPrimario idEnlace = CrearEnlace(pCarpetas, pHojas, true)->GetIdentificador();
    Variable(pHojas, "ANTES", EMITipoVariable::Numerico);
    Campo(pHojas, EMITipoCampo::Numerico, "IMPORTE", "Importe", 3);
    Campo(pHojas, EMITipoCampo::AlfaLatin1, "SELLO", "Sello", 4);
    CampoObjeto(pHojas, EMITipoCampoObjeto::Texto, "CUERPO", "Cuerpo");
    // Sheets without a SELLO don't collide with each other: many cases add several of them. Two
    // equal seals give error 34.
    Indice(pHojas, EMITipoIndice::ClaveUnica, {"SELLO"});
    // A conditional index. A sheet enters it or leaves it when its IMPORTE crosses the limit: from
    // 5 to 15 it enters, from 20 to 1 it leaves. busquedas() checks both.
    Indice(pHojas, EMITipoIndice::AceptaRepetidas, {"IMPORTE"})->SetDataPropiedad(FilaIndice::CondicionParaIndexar, Formula("#IMPORTE > 9"));
    Indice(pHojas, EMITipoIndice::Palabras, {"CUERPO"});
    CrearIndiceTrozos(pHojas);
    // Makes the system add IMPORTE to the SALDO of the linked folder. A change of amount, a change
    // of folder and a deletion must all correct the total through this one definition.
    VCMapObjeto *pActualizacion = pHojas->NewObjeto(EMITipoMapObjeto::Actualizacion);
    pActualizacion->SetDataPropiedad(FilaActualizacion::CampoEnlazado, idEnlace);
    VCMapObjeto *pSaldo = pActualizacion->NewObjeto(EMITipoMapObjeto::ComponenteActualizacion);
    pSaldo->SetDataPropiedad(FilaComponenteActualizacion::Campo, Id("SALDO"));
    pSaldo->SetDataPropiedad(FilaComponenteActualizacion::Valor, Formula("#IMPORTE"));
    // Each trigger type first writes a note to DIARIO with its own identifier and the folder's
    // SALDO at that moment. The notes thus show both the order of the triggers and when the total
    // changes.
    for (int i = 0; i < NumeroTiposTrigger; i++) {
        const EMITipoTrigger eTipo = EMITipoTrigger(i);
        QByteArray baTexto = Anota('"' + GetIdentificadorTrigger(eTipo).GetBytes() + "=\" + #" + idEnlace.GetBytes() + ".SALDO");
        if (i % 3 == 0)
            baTexto += "\n        If | #NAME = \"niega\"\n            SetRetornoProcesoNo";
        // Renames the folder while the sheet that points to it is still being added. The sheet
        // must end with the new code, 8, and the total must not be lost.
        if (eTipo == EMITipoTrigger::AltaInterno)
            baTexto += "\n        If | #NAME = \"muda\"\n            ModificarFichaMaestro | CARPETAS\n                ModificarCampo | ID | 8";
        if (eTipo == EMITipoTrigger::ModificacionPosterior)
            baTexto += "\n        If | #NAME = \"muda luego\"\n            ModificarFichaMaestro | CARPETAS\n                ModificarCampo | ID | 8";
        // Compares the first four letters, so "sube", "sube siempre" and "sube y cuenta" all get
        // this increase. "sube siempre" gets another one from each of the two triggers below, and
        // an IMPORTE of 5 becomes 8 in one change.
        if (eTipo == EMITipoTrigger::ModificacionAnterior)
            baTexto += "\n        If | left(#NAME, 4) = \"sube\"\n            ModificarCampo | IMPORTE | #IMPORTE + 1";
        if (eTipo == EMITipoTrigger::ModificacionInterno || eTipo == EMITipoTrigger::ModificacionPosterior)
            baTexto += "\n        If | #NAME = \"sube siempre\"\n            ModificarCampo | IMPORTE | #IMPORTE + 1";
        // Takes the old amount from the old folder. The old values are put in variables before the
        // list is opened, because within the loop the fields are those of the folder. The list is
        // used because the old folder may no longer be the sheet's master.
        if (eTipo == EMITipoTrigger::ModificacionPosterior || eTipo == EMITipoTrigger::BajaPosterior)
            baTexto += R"(
        If | right(#NAME, 6) = "cuenta"
            SetVariableLocal | I | oldValue(#IMPORTE)
            SetVariableLocal | ANTES | oldValue(#CARPETAS)
            CargarLista | CARPETAS | ID | ANTES
                RecorrerListaLecturaEscritura
                    ModificarCampo | CUENTA | #CUENTA - I)";
        // Gives the new amount to the present folder. In a change this text comes after the
        // subtraction above, so CUENTA doesn't hold the old and the new amount at once, even if
        // the folder is the same.
        if (eTipo == EMITipoTrigger::AltaPosterior || eTipo == EMITipoTrigger::ModificacionPosterior)
            baTexto += R"(
        If | right(#NAME, 6) = "cuenta"
            SetVariableLocal | I | #IMPORTE
            ModificarFichaMaestro | CARPETAS
                ModificarCampo | CUENTA | #CUENTA + I
        If | #NAME = "retoca"
            ModificarCampo | SELLO | "RET")";
        // The last condition has no body here: the text of Espera() follows it directly. Anything
        // added to this trigger must therefore go before it.
        if (eTipo == EMITipoTrigger::AltaPosterior) {
            baTexto += R"(
        If | #NAME = "deshace"
            DeshacerTransaccion
        If | #NAME = "espera")" + Espera(4);
        }
        // Adds the prefix to the names of tables. The link's identifier is in the text with its
        // prefix already, so CARPETAS is replaced only after "| " or directly after "#". A plain
        // replacement would add a second prefix to it.
        Escribe(CrearTriggerTabla(pHojas, eTipo), baTexto.replace("DIARIO", baEn + "DIARIO").replace("| CARPETAS", "| " + baEn + "CARPETAS")
                                                      .replace("#CARPETAS", '#' + baEn + "CARPETAS"));
    }
}

static void CreaTodasLasGemelas(VCMapCaja *pDatos, VCMapCaja *)
{
    CreaGemelas(pDatos, "D_", false, false);
    CreaGemelas(pDatos, "M_", true, true);
    CreaGemelas(pDatos, "X_", false, true);              // masters on disk, their details in memory
    VCMapObjeto *pCarpetas = Maestra(pDatos, "Y_CARPETAS", "Carpeta", "Carpetas");       // masters in memory, details on disk
    pCarpetas->SetDataPropiedad(FilaTabla::ResideEn, qint8(EMIResidenciaTabla::Memoria));
    CrearEnlace(pCarpetas, Maestra(pDatos, "Y_HOJAS", "Hoja", "Hojas"), true);
}

// Most tests write their steps as text, which Pasos() splits and Haz() executes on the tables that
// m_baEn selects. init() selects M_, and a test that needs other tables must change m_baEn before
// its first step. Record numbers in the steps are positions in the table, not codes.
class tst_TablasEnMemoria : public QObject
{
    Q_OBJECT
private slots:
    void init();
    // Frees the environment before init() creates another. The assignment in init() would
    // otherwise construct the new one while the old one still existed.
    void cleanup() { m_pEnsayo.reset(); }

    void escrituras_data();
    void escrituras();
    void reglasAlAzar_data();
    void reglasAlAzar();
    void reglasALaVez();
    void busquedas_data() { Gemelas(); }
    void busquedas();
    void contenidos_data() { Gemelas(); }
    void contenidos();
    void sinTransaccionSeMezcla_data() { Gemelas(); }
    void sinTransaccionSeMezcla();

    void maestroEnDisco();
    void pluralesEnDisco();
    void fichaSinReleer();
    void posicionesYRegeneracion();
    void codigoDesbordado();
    void triggerLentoNoDetieneLecturas();
    void hilosALaVez();
    void indiceContraUnConjunto();

private:
    static void Gemelas()
    {
        QTest::addColumn<QByteArray>("en");
        QTest::newRow("disk") << QByteArray("D_");
        QTest::newRow("memory") << QByteArray("M_");
    }
    // Also gives the name of the field that links a detail to its folder, since that field has the
    // name of the folders' table, prefix included.
    QByteArray De(QByteArray const &baTabla) const { return m_baEn + baTabla; }
    // Gives a new record object at each call. Two of them can hold different copies of the same
    // stored record, which fichaSinReleer() needs.
    VCClientFicha Ficha(char const *pszTabla) const { return VCClientFicha(m_pEnsayo->Datos(), Id(De(pszTabla))); }
    static void Pon(VCClientFicha &ficha, char const *pszCampo, VCDato const &dato)
    {
        ficha.SetCampo(ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, Id(pszCampo)), dato);
    }
    QString Haz(QString const &szPaso, unsigned int nTransaccion = 0) const;
    QString Pasos(QString const &szPasos) const
    {
        QStringList respuestas;
        // A step that fails doesn't stop the following ones: its error code is just one more
        // answer. An empty step isn't allowed, since Haz() takes the first character of its verb,
        // so the text must not end with a semicolon.
        for (QString const &szPaso : szPasos.split(';'))
            respuestas.append(Haz(szPaso.trimmed()));
        return respuestas.join("; ");
    }
    static QString Numeros(VCTabladir const &tabladir)
    {
        QStringList numeros;
        for (const unsigned int nDir : tabladir)
            numeros.append(QString::number(nDir));
        return numeros.join(' ');
    }

    std::unique_ptr<Ensayo> m_pEnsayo;
    QByteArray m_baEn;
};

void tst_TablasEnMemoria::init()
{
    m_baEn = "M_";
    m_pEnsayo = std::make_unique<Ensayo>();
    QVERIFY(m_pEnsayo->Abre());
}

// "+ TABLE FIELD=value…" adds a record, "= TABLE n FIELD=value…" changes record n, "- TABLE n" deletes it. These return the
// error code. "? TABLE FIELD" returns this field of all records. EN stands for the pointer to the folder.
QString tst_TablasEnMemoria::Haz(QString const &szPaso, unsigned int nTransaccion) const
{
    // Spaces separate the parts, so a value can't contain one. An underscore stands for it:
    // NAME=muda_luego writes "muda luego".
    QByteArrayList partes = szPaso.toUtf8().split(' ');
    const char cVerbo = partes.takeFirst().at(0);
    const QByteArray baTabla = De(partes.takeFirst());
    const auto campo = [this](QByteArray const &baCampo) { return baCampo == "EN" ? De("CARPETAS") : baCampo; };
    if (cVerbo == '?')
        return m_pEnsayo->Columna(baTabla, campo(partes.first()));
    // A new record has no number yet, so for "+" the next part is already a field.
    const unsigned int nFicha = cVerbo == '+' ? 0 : partes.takeFirst().toUInt();
    QByteArrayList nombres;
    Ensayo::Campos campos;
    // campos receives a pointer to the name's bytes. nombres keeps those bytes alive until the
    // record is written, as the result of campo() is a temporary value.
    for (QByteArray const &baParte : qAsConst(partes)) {
        nombres.append(campo(baParte.split('=').first()));
        // "CUERPO=" splits into the name and an empty value, which is how a step clears a field.
        campos.append({nombres.last().constData(), VCDato(QString::fromUtf8(baParte.split('=').last()).replace('_', ' '))});
    }
    // A transaction number of 0 means that the step isn't part of a transaction begun by the test.
    return QString::number(cVerbo == '+'   ? m_pEnsayo->Alta(baTabla, campos, nTransaccion)
                           : cVerbo == '=' ? m_pEnsayo->Cambia(baTabla, nFicha, campos, nTransaccion)
                                           : m_pEnsayo->Baja(baTabla, nFicha, nTransaccion));
}

void tst_TablasEnMemoria::escrituras_data()
{
    QTest::addColumn<QByteArray>("en");
    QTest::addColumn<QString>("pasos");
    QTest::addColumn<QString>("respuestas");
    // Both rows have the same expected answers, so a difference between disk and memory makes one
    // of them fail.
    const auto caso = [](char const *pszNombre, QString const &szPasos, QString const &szRespuestas) {
        QTest::addRow("%s, on disk", pszNombre) << QByteArray("D_") << szPasos << szRespuestas;
        QTest::addRow("%s, in memory", pszNombre) << QByteArray("M_") << szPasos << szRespuestas;
    };
    // Folders 1 and 2 exist before each case. An added record whose code is taken gets the next
    // one, so the second 7 becomes 8. A change to a taken code is refused with 34, and code 0 with
    // 33.
    caso("codes", "+ CARPETAS ID=7; + CARPETAS ID=7; + CARPETAS; = CARPETAS 1 ID=0; = CARPETAS 1 ID=7; ? CARPETAS ID",
         "0; 0; 0; 33; 34; 1, 2, 7, 8, 9");
    // The first two tabs get codes 1 and 2 in folder 1, and the third gets 1 in folder 2. When
    // record 1 moves to folder 2, its code is taken there and becomes 2. In order of folder and
    // code this reads 2, 1, 2. A tab without a folder is refused.
    caso("codes within a master", "+ PESTANAS EN=1; + PESTANAS EN=1; + PESTANAS EN=2; + PESTANAS; = PESTANAS 1 EN=2; ? PESTANAS ID",
         "0; 0; 0; 33; 0; 2, 1, 2");
    // A tab can point to folder 9 before that folder exists. Renaming folder 1 to 9 would then
    // give two tabs the code 1 within 9, so the folder itself is refused.
    caso("a code within another master that a record has already", "+ PESTANAS EN=1; + PESTANAS EN=9; = CARPETAS 1 ID=9; ? PESTANAS EN", "0; 0; 34; 1, 9");
    // The refused second A takes no position, so B is record 2. A record doesn't collide with its
    // own key when only its name changes, and A is free again once record 1 has C.
    caso("unique keys", "+ HOJAS SELLO=A; + HOJAS SELLO=A; + HOJAS SELLO=B; = HOJAS 2 SELLO=A; = HOJAS 1 NAME=x; = HOJAS 1 SELLO=C; "
         "+ HOJAS SELLO=A; ? HOJAS SELLO", "0; 34; 0; 34; 0; 0; 0; C, B, A");
    // 10 + 1 gives 11, and the change from 10 to 15 gives 16. The move takes 15 from folder 1 and
    // gives it to folder 2, and the deletion takes it from there.
    caso("totals", "+ HOJAS EN=1 IMPORTE=10; + HOJAS EN=1 IMPORTE=1; = HOJAS 1 IMPORTE=15; ? CARPETAS SALDO; = HOJAS 1 EN=2; "
         "? CARPETAS SALDO; - HOJAS 1; ? CARPETAS SALDO", "0; 0; 0; 16, 0; 0; 1, 15; 0; 1, 0");
    // A folder with a sheet can't be deleted (21), but it can be renamed, and its sheet follows.
    // Columns are in the order of the codes: after the change from 1 to 9, folder 2 comes first
    // and the totals read 0, 3.
    caso("plural records", "+ HOJAS EN=1 IMPORTE=3; - CARPETAS 1; = CARPETAS 1 ID=9; ? HOJAS EN; ? CARPETAS SALDO; - HOJAS 1; - CARPETAS 1; "
         "? CARPETAS ID", "0; 21; 0; 9; 0, 3; 0; 0; 2");
    // Renaming the folder also changes its sheets, which runs their triggers. CUENTA must stay 5 +
    // 6 = 11 through this, and must be divided correctly when one sheet moves later.
    caso("totals kept by triggers", "+ HOJAS NAME=cuenta EN=1 IMPORTE=5; + HOJAS NAME=cuenta EN=1 IMPORTE=6; = CARPETAS 1 ID=9; ? HOJAS EN; "
         "? CARPETAS CUENTA; = HOJAS 1 EN=2; ? CARPETAS CUENTA", "0; 0; 0; 9, 9; 0, 11; 0; 5, 6");
    // 16777000 + 200 still fits in 3 bytes. Another 100, as a new sheet or as a change from 200 to
    // 300, would give 16777300 and is refused with 36. After both refusals the total must still be
    // exact, so that taking 16777000 away leaves 1.
    caso("a total without room", "+ HOJAS EN=1 IMPORTE=16777000; + HOJAS EN=1 IMPORTE=200; + HOJAS EN=1 IMPORTE=100; = HOJAS 2 IMPORTE=300; "
         "? CARPETAS SALDO; ? HOJAS IMPORTE; = HOJAS 2 IMPORTE=1; - HOJAS 1; ? CARPETAS SALDO",
         "0; 0; 36; 36; 16777200, 0; 16777000, 200; 0; 0; 1, 0");
    caso("a master renamed on the way", "+ HOJAS NAME=muda EN=1 IMPORTE=5; ? HOJAS EN; ? CARPETAS SALDO", "0; 8; 0, 5");
    caso("a master renamed after the change", "+ HOJAS EN=1; = HOJAS 1 NAME=muda_luego; ? HOJAS EN", "0; 0; 8");
    // The new code reaches the sheet as a change, so the trigger raises IMPORTE from 5 to 6. The
    // total must include that 1.
    caso("a trigger's change on the way to a new code", "+ HOJAS NAME=sube EN=1 IMPORTE=5; = CARPETAS 1 ID=9; ? HOJAS IMPORTE; ? CARPETAS SALDO",
         "0; 0; 6; 0, 6");
    caso("that change in a total kept by triggers", "+ HOJAS NAME=sube_y_cuenta EN=1 IMPORTE=5; = CARPETAS 1 ID=9; ? CARPETAS CUENTA", "0; 0; 0, 6");
    caso("changes by each trigger on the way to a new code", "+ HOJAS NAME=sube_siempre EN=1 IMPORTE=5; = CARPETAS 1 ID=9; ? HOJAS IMPORTE; "
         "? CARPETAS SALDO", "0; 0; 8; 0, 8");
    // SALDO is set to 3 by hand, and the change from 10 to 4 then takes 6 from it. An update that
    // only reduces a total isn't refused for lack of room, so the sheet can still be changed and
    // deleted.
    caso("a total that only gives back", "+ HOJAS EN=1 IMPORTE=10; = CARPETAS 1 SALDO=3; = HOJAS 1 IMPORTE=4; - HOJAS 1; ? HOJAS ID", "0; 0; 0; 0; ");
    // An extra shares its folder's code: it follows 1 to 9 and is deleted with the folder. A new
    // folder gets 4 instead of 3 because an extra already has 3. When that folder is renamed to 3,
    // a single extra with this code remains.
    caso("what extends a record", "+ EXTRAS ID=1; = CARPETAS 1 ID=9; + CARPETAS ID=1; ? EXTRAS ID; - CARPETAS 1; ? EXTRAS ID; "
         "+ EXTRAS ID=3; + CARPETAS; ? CARPETAS ID; + EXTRAS ID=4; = CARPETAS 4 ID=3; ? EXTRAS ID",
         "0; 0; 0; 9; 0; ; 0; 0; 1, 2, 4; 0; 0; 3");
    // The first two notes of the addition show 0 and the third shows 5, so the total changes
    // between the second trigger and the third. The change (5, 5, 7) and the deletion (7, 7, 0)
    // follow the same order.
    caso("order of the triggers", "+ HOJAS EN=1 IMPORTE=5; = HOJAS 1 IMPORTE=7; - HOJAS 1; ? DIARIO NAME",
         "0; 0; 0; A1=0, A2=0, A3=5, M1=5, M2=5, M3=7, B1=7, B2=7, B3=0");
    caso("a refusal leaves no trace", "+ HOJAS NAME=niega EN=1 IMPORTE=5; ? HOJAS ID; ? DIARIO NAME; ? CARPETAS SALDO", "36; ; ; 0, 0");
    // The folder refuses after the sheet's triggers have written their notes. The sheet, the notes
    // and the key must all go: the last step can use A again.
    caso("nor does that of the master", "+ HOJAS EN=1 IMPORTE=666 SELLO=A; ? HOJAS ID; ? DIARIO NAME; + HOJAS SELLO=A", "36; ; ; 0");
    // The move takes 5 from folder 1 and then folder 2 refuses 666. Folder 1 must get its 5 back.
    caso("nor that of the second master", "+ HOJAS EN=1 IMPORTE=5; = HOJAS 1 EN=2 IMPORTE=666; ? CARPETAS SALDO; ? HOJAS EN", "0; 36; 5, 0; 1");
    caso("nor an undone transaction", "+ HOJAS NAME=deshace EN=1 IMPORTE=5; ? HOJAS ID; ? DIARIO NAME; ? CARPETAS SALDO", "51; ; ; 0, 0");
    // The trigger replaces the seal just written. The index must then have RET and no longer A: a
    // second RET is refused and another A is accepted.
    caso("a trigger's change is indexed", "+ HOJAS NAME=retoca SELLO=A; + HOJAS SELLO=RET; + HOJAS SELLO=A; ? HOJAS SELLO; "
         "= HOJAS 1 NAME=x SELLO=B; = HOJAS 1 NAME=retoca; ? HOJAS SELLO", "0; 34; 0; RET, A; 0; 0; RET, A");
    // Record 1 stays empty after its deletion and the next sheet is record 2, so an old number
    // can't lead to another record.
    caso("a position is not given again", "+ HOJAS; - HOJAS 1; + HOJAS; = HOJAS 2 NAME=otra; ? HOJAS NAME", "0; 0; 0; 0; otra");
}

void tst_TablasEnMemoria::escrituras()
{
    QFETCH(QByteArray, en);
    QFETCH(QString, pasos);
    m_baEn = en;
    // These are records 1 and 2, with codes 1 and 2, on which all the cases rely.
    QCOMPARE(Pasos("+ CARPETAS; + CARPETAS"), QString("0; 0"));
    QTEST(Pasos(pasos), "respuestas");
}

namespace {
// What the tables should contain after the random steps. It is a plain value, so a copy is enough
// to go back to an earlier state.
struct Modelo {
    static constexpr int nTotalMayor = 0xFFFFFF;
    struct Carpeta {
        int nID;
        bool bExtra;
        int nPestanas;
    };
    struct Hoja {
        // A sheet refers to its folder by record number, not by code. Renaming a folder in the
        // model therefore changes one value, while the server has to change all details.
        int nID;
        unsigned int nCarpeta;
        int nImporte;
    };
    int Total(unsigned int nCarpeta) const
    {
        // The amounts are added anew at each call. There is no stored total in the model that
        // could drift in the same way as the one under test.
        return std::accumulate(hojas.begin(), hojas.end(), 0, [=](int n, Hoja const &hoja) { return n + (hoja.nCarpeta == nCarpeta ? hoja.nImporte : 0); });
    }
    bool TieneHojas(unsigned int nCarpeta) const
    {
        return std::any_of(hojas.begin(), hojas.end(), [=](Hoja const &hoja) { return hoja.nCarpeta == nCarpeta; });
    }
    QStringList Columnas() const                         // expected columns, in the order of the codes
    {
        // Sorts the folders by code, as Columna() returns them, whereas carpetas is sorted by
        // record number.
        QMap<int, unsigned int> porID;
        for (auto it = carpetas.begin(); it != carpetas.end(); ++it)
            porID.insert(it->nID, it.key());
        QStringList ids, totales, extras, pestanas, enlaces;
        for (auto it = porID.begin(); it != porID.end(); ++it) {
            ids.append(QString::number(it.key()));
            totales.append(QString::number(Total(*it)));
            if (carpetas[*it].bExtra)
                extras.append(ids.last());
            for (int i = 0; i < carpetas[*it].nPestanas; i++)
                pestanas.append(ids.last());
        }
        // The sheets come in the order of their own codes, with the code of their folder as the
        // value.
        QMap<int, int> hojasPorID;
        for (Hoja const &hoja : hojas)
            hojasPorID.insert(hoja.nID, carpetas[hoja.nCarpeta].nID);
        for (int nID : qAsConst(hojasPorID))
            enlaces.append(QString::number(nID));
        // The totals appear twice, once for SALDO and once for CUENTA. The order must be that of
        // the list guardado in reglasAlAzar().
        return {ids.join(", "), totales.join(", "), totales.join(", "), extras.join(", "), pestanas.join(", "), enlaces.join(", ")};
    }
    QMap<unsigned int, Carpeta> carpetas;                // by record number
    QMap<unsigned int, Hoja> hojas;
};
}

void tst_TablasEnMemoria::reglasAlAzar_data()
{
    QTest::addColumn<QByteArray>("en");
    QTest::addColumn<quint32>("semilla");
    // The seed is in the row's name, because the same seed repeats the same steps.
    for (const quint32 n : AlAzar::Semillas(2)) {
        QTest::addRow("disk, SEMILLA=%u", n) << QByteArray("D_") << n;
        QTest::addRow("memory, SEMILLA=%u", n) << QByteArray("M_") << n;
    }
}

// Records are written, moved, deleted, refused and rolled back at random, and the server is killed at times. Both totals of
// each folder, the one that the system updates and the one that triggers update, must then be those of its sheets, and all
// details must still belong to their folder.
void tst_TablasEnMemoria::reglasAlAzar()
{
    QFETCH(QByteArray, en);
    QFETCH(quint32, semilla);
    m_baEn = en;
    // All choices come from this one generator. An additional call anywhere changes all the steps
    // that follow for a given seed.
    QRandomGenerator azar(semilla);
    Modelo modelo;
    unsigned int nTransaccion = 0;
    QString szPaso;
    // Writes a record and returns the error code. ficha then has the record's number.
    const auto escribe = [&](VCClientFicha &ficha, unsigned int nDir, std::function<void()> const &cambia, bool (VCFichaDatos::*pEscribe)(unsigned int)) {
        // The record is locked and read before cambia() sets its fields, since reading afterwards
        // would replace them. A failure can come as a false result or as an exception, and both
        // become an error code here.
        try {
            if (nDir)
                ficha.LockLeer(nDir, nTransaccion);
            cambia();
            return (ficha.*pEscribe)(nTransaccion) ? 0 : int(ficha.m_pRegistro->m_nError);
        } catch (VCTransaccionException const &error) {
            return int(error.m_nError);
        }
    };
    const auto codigo = [](VCClientFicha &ficha) {
        QString szCodigo;
        ficha.m_pRegistro->GetCampoCodigo(szCodigo);
        return szCodigo.toInt();
    };
    // The map must not be empty. The callers ensure this: there are at least three folders for any
    // verb but 0, and hojas is checked before a sheet is chosen.
    const auto una = [&](auto const &mapa) { return std::next(mapa.begin(), azar.bounded(mapa.size())).key(); };
    // Does a random step. Returns the expected error code if the server has returned another one, or else -1.
    const auto paso = [&]() -> int {
        // With fewer than three folders the step is an addition. This also refills the table after
        // deletions.
        const int nVerbo = modelo.carpetas.size() < 3 ? 0 : azar.bounded(10);
        const unsigned int nCarpeta = nVerbo ? una(modelo.carpetas) : 0;
        VCClientFicha carpeta = Ficha("CARPETAS"), hoja = Ficha("HOJAS"), extra = Ficha("EXTRAS"), pestana = Ficha("PESTANAS");
        const auto resulta = [&](int nError, int nEsperado) {
            szPaso += QStringLiteral(" verb %1 folder %2: %3;").arg(nVerbo).arg(nCarpeta).arg(nError);
            return nError == nEsperado ? -1 : nEsperado;
        };
        if (nVerbo == 0) {
            const int nError = escribe(carpeta, 0, [] {}, &VCClientFicha::Agregar);
            // The model takes over the code and the position that the server has given, instead of
            // predicting them.
            modelo.carpetas.insert(carpeta.GetDir(), {codigo(carpeta), false, 0});
            return resulta(nError, 0);
        }
        // Access by operator[] separates this map from the copy kept in antes. The addresses
        // compared below are thus those of the same elements, and changes through suya don't reach
        // antes.
        Modelo::Carpeta &suya = modelo.carpetas[nCarpeta];
        if (nVerbo <= 2) {
            // The small range makes collisions frequent. A folder's own code isn't a collision,
            // only that of another folder is.
            const int nID = 1 + azar.bounded(20);
            const bool bOtra = std::any_of(modelo.carpetas.begin(), modelo.carpetas.end(), [&](auto const &otra) { return &otra != &suya && otra.nID == nID; });
            const int nError = escribe(carpeta, nCarpeta, [&] { Pon(carpeta, "ID", VCDato(nID)); }, &VCClientFicha::Modificar);
            suya.nID = bOtra ? suya.nID : nID;
            return resulta(nError, bOtra ? 34 : 0);
        }
        if (nVerbo == 3) {
            // Sheets and tabs prevent the deletion of a folder. An extra doesn't: it goes with the
            // folder, as bExtra does in the model.
            const bool bLlena = modelo.TieneHojas(nCarpeta) || suya.nPestanas;
            const int nError = escribe(carpeta, nCarpeta, [] {}, &VCClientFicha::Eliminar);
            if (!bLlena)
                modelo.carpetas.remove(nCarpeta);
            return resulta(nError, bLlena ? 21 : 0);
        }
        // A folder without an extra gets one, and otherwise it gets a tab. Both are added in the
        // same way, but the extra is linked by its own code.
        if (nVerbo == 4) {
            VCClientFicha &ficha = suya.bExtra ? pestana : extra;
            const QByteArray baEnlace = suya.bExtra ? De("CARPETAS") : QByteArray("ID");
            const int nError = escribe(ficha, 0, [&] { Pon(ficha, baEnlace, VCDato(suya.nID)); }, &VCClientFicha::Agregar);
            // Must come before bExtra is set. The first time it adds 0, because an extra was
            // written, and from then on 1 for each tab.
            suya.nPestanas += suya.bExtra;
            suya.bExtra = true;
            return resulta(nError, 0);
        }
        // The largest amount is 8999000. One fits in the total, but two of them are 17998000, more
        // than 16777215, so refusals do occur.
        const int nImporte = 1000 * azar.bounded(9000);
        if (nVerbo <= 6 || modelo.hojas.isEmpty()) {
            const bool bCabe = modelo.Total(nCarpeta) + nImporte <= Modelo::nTotalMayor;
            const int nError = escribe(hoja, 0, [&] {
                // This name makes the triggers keep CUENTA. With another name CUENTA would stay
                // behind SALDO and the comparison would fail.
                Pon(hoja, "NAME", VCDato(QString("cuenta")));
                Pon(hoja, De("CARPETAS"), VCDato(suya.nID));
                Pon(hoja, "IMPORTE", VCDato(nImporte));
            }, &VCClientFicha::Agregar);
            if (bCabe)
                modelo.hojas.insert(hoja.GetDir(), {codigo(hoja), nCarpeta, nImporte});
            return resulta(nError, bCabe ? 0 : 36);
        }
        const unsigned int nHoja = una(modelo.hojas);
        if (nVerbo == 7) {
            modelo.hojas.remove(nHoja);
            return resulta(escribe(hoja, nHoja, [] {}, &VCClientFicha::Eliminar), 0);
        }
        // The change is made in a copy, which replaces the model only if the server should accept
        // it. Maps share their data until they are written, so the copy costs little.
        Modelo cambiado = modelo;                        // another amount, or another folder
        (nVerbo == 8 ? void(cambiado.hojas[nHoja].nImporte = nImporte) : void(cambiado.hojas[nHoja].nCarpeta = nCarpeta));
        const unsigned int nSuCarpeta = cambiado.hojas[nHoja].nCarpeta;
        // Only the folder that has the sheet after the change can overflow. If the sheet moves,
        // the other one just loses an amount.
        const bool bCabe = cambiado.Total(nSuCarpeta) <= Modelo::nTotalMayor;
        const int nError = escribe(hoja, nHoja, [&] {
            Pon(hoja, De("CARPETAS"), VCDato(modelo.carpetas[nSuCarpeta].nID));
            Pon(hoja, "IMPORTE", VCDato(cambiado.hojas[nHoja].nImporte));
        }, &VCClientFicha::Modificar);
        if (bCabe)
            modelo = cambiado;
        return resulta(nError, bCabe ? 0 : 36);
    };
    for (int nRonda = 0; nRonda < 60; nRonda++) {
        // The state to return to if this round is rolled back, as the steps change the model
        // before the transaction ends.
        const Modelo antes = modelo;
        QVERIFY(m_pEnsayo->m_pRaiz->IniciarTransaccion("Azar", &nTransaccion));
        // Counts down from a value between 0 and 4, so a round has one to five steps.
        for (int i = azar.bounded(5); i >= 0; i--) {
            const int nEsperado = paso();
            QVERIFY2(nEsperado < 0, qPrintable(QStringLiteral("round %1:%2 expected %3").arg(nRonda).arg(szPaso).arg(nEsperado)));
        }
        // On disk, 0 kills the server, 1 to 3 roll back, and 4 to 11 commit. A killed server must
        // leave the same state as a rollback, so both return to antes.
        const int nFin = en == "D_" ? azar.bounded(12) : 11;         // tables in memory have no rollback
        if (nFin == 0) {
            m_pEnsayo->m_servidor.Mata();
            QVERIFY(m_pEnsayo->m_servidor.Empieza());
        }
        if (nFin < 4) {
            m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion);
            modelo = antes;
        } else {
            QVERIFY(m_pEnsayo->m_pRaiz->FinalizarTransaccion(nTransaccion));
        }
        szPaso += QStringLiteral(" end %1\n").arg(nFin);
        // Read outside the transaction, after each round, so that an error shows in the round that
        // caused it. szPaso keeps the steps of all the rounds up to that one.
        const QStringList guardado {m_pEnsayo->Columna(De("CARPETAS"), "ID"), m_pEnsayo->Columna(De("CARPETAS"), "SALDO"),
                                    m_pEnsayo->Columna(De("CARPETAS"), "CUENTA"), m_pEnsayo->Columna(De("EXTRAS"), "ID"),
                                    m_pEnsayo->Columna(De("PESTANAS"), De("CARPETAS")), m_pEnsayo->Columna(De("HOJAS"), De("CARPETAS"))};
        const QStringList esperado = modelo.Columnas();
        QVERIFY2(guardado == esperado, qPrintable(QStringLiteral("round %1:\n%2\nstored %3\nshould %4").arg(nRonda)
                                                      .arg(szPaso, guardado.join(" | "), esperado.join(" | "))));
    }
}

// Three threads write at the same time. Each locks a folder before it gives the folder's code to a sheet,
// and rolls back if it finds a locked record.
void tst_TablasEnMemoria::reglasALaVez()
{
    m_baEn = "D_";
    QCOMPARE(Pasos("+ CARPETAS; + CARPETAS; + CARPETAS; + CARPETAS"), QString("0; 0; 0; 0"));
    // Shared by the threads, hence atomic. New codes begin at 11, above those of the four folders,
    // and no two threads can get the same one, so a rename isn't refused for a duplicate code.
    std::atomic<int> nCodigo {10}, nHechas {0};
    const auto trabaja = [&](quint32 nSemilla) {
        QRandomGenerator azar(nSemilla);
        // The sheets that this thread has committed. A thread changes and deletes only its own, so
        // that its list stays true without any exchange with the others.
        QList<unsigned int> mias;
        for (int i = 0; i < 60; i++) {
            unsigned int nTransaccion = 0;
            if (!m_pEnsayo->m_pRaiz->IniciarTransaccion("A la vez", &nTransaccion))
                return;
            VCClientFicha carpeta = Ficha("CARPETAS"), hoja = Ficha("HOJAS");
            const unsigned int nHoja = mias.isEmpty() ? 0 : mias.at(azar.bounded(mias.size()));
            // 0 renames a folder, 1 to 3 add a sheet, 4 deletes one and 5 changes one. While the
            // thread has no sheet, 4 and 5 add one too.
            const int nVerbo = azar.bounded(6);
            const auto escribe = [&] {
                // The lock comes before the code is read and stays until the transaction ends.
                // Without it another thread could rename the folder in between, and the sheet
                // would be written with a code that no longer exists.
                if (!carpeta.LockLeer(1 + azar.bounded(4), nTransaccion))
                    return false;
                if (nVerbo == 0) {
                    Pon(carpeta, "ID", VCDato(++nCodigo));
                    return carpeta.Modificar(nTransaccion);
                }
                if (nVerbo <= 3 || !nHoja) {
                    Pon(hoja, "NAME", VCDato(QString("cuenta")));
                } else if (!hoja.LockLeer(nHoja, nTransaccion)) {
                    return false;
                } else if (nVerbo == 4) {
                    return hoja.Eliminar(nTransaccion);
                }
                VCDato codigo;
                carpeta.m_pRegistro->GetCampoCodigo(codigo);
                Pon(hoja, De("CARPETAS"), codigo);
                Pon(hoja, "IMPORTE", VCDato(1 + azar.bounded(1000)));
                return nVerbo <= 3 || !nHoja ? hoja.Agregar(nTransaccion) : hoja.Modificar(nTransaccion);
            };
            try {
                const bool bBien = escribe();
                const unsigned int nNueva = hoja.GetDir();
                // One in eight good transactions is rolled back on purpose, to mix undone totals
                // with those of the other threads.
                if (!bBien || azar.bounded(8) == 0) {
                    m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion);
                } else if (m_pEnsayo->m_pRaiz->FinalizarTransaccion(nTransaccion)) {
                    nHechas++;
                    // The list changes only after a commit. The check of nHoja is needed because
                    // verb 4 adds a sheet when the thread had none, and that sheet has to be
                    // appended.
                    if (nVerbo == 4 && nHoja)
                        mias.removeOne(nHoja);
                    else if (nVerbo && !mias.contains(nNueva))
                        mias.append(nNueva);
                }
            } catch (VCTransaccionException const &) {
                m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion);
            }
        }
    };
    std::vector<std::unique_ptr<QThread>> hilos;
    for (quint32 nSemilla : {1u, 2u, 3u}) {
        hilos.emplace_back(QThread::create(trabaja, nSemilla));
        hilos.back()->start();
    }
    for (auto const &pHilo : hilos)
        QVERIFY(pHilo->wait(120000));
    // Of 180 attempts many may find a lock. If nearly all did, the comparison of totals below
    // would prove little.
    QVERIFY2(nHechas > 30, QByteArray::number(nHechas));
    QMap<QString, int> totales;
    const QStringList ids = Haz("? CARPETAS ID").split(", "), enlaces = Haz("? HOJAS EN").split(", "), importes = Haz("? HOJAS IMPORTE").split(", ");
    for (int i = 0; i < enlaces.size(); i++)
        totales[enlaces.at(i)] += importes.at(i).toInt();
    QStringList esperados;
    // take() removes the folders that exist and gives 0 for one without sheets. What is left in
    // totales belongs to codes that no folder has.
    for (QString const &szID : ids)
        esperados.append(QString::number(totales.take(szID)));
    QVERIFY2(totales.isEmpty(), "a sheet whose folder has gone");
    QCOMPARE(Haz("? CARPETAS SALDO"), esperados.join(", "));
    QCOMPARE(Haz("? CARPETAS CUENTA"), esperados.join(", "));
}

void tst_TablasEnMemoria::busquedas()
{
    QFETCH(QByteArray, en);
    m_baEn = en;
    QCOMPARE(Pasos("+ HOJAS NAME=tuerca SELLO=DD IMPORTE=20 CUERPO=rosca_fina; + HOJAS NAME=borrada SELLO=CC IMPORTE=20 CUERPO=rosca;"
                   "+ HOJAS NAME=puerta SELLO=BB IMPORTE=5 CUERPO=chapa_fina; + HOJAS NAME=cuerda SELLO=FF IMPORTE=20 CUERPO=rosca_gruesa;"
                   "+ HOJAS NAME=faro IMPORTE=12; - HOJAS 2"), QString("0; 0; 0; 0; 0; 0"));
    VCMainSucursalRunData &datos = *m_pEnsayo->Datos();
    const VCIdentificadorPrimario hojas = Id(De("HOJAS")), sello = Id("SELLO");
    // Gives one digit for each search mode from 0 to 6: the number of the record found, or 0 if
    // there is none. The key is filled with zeros to the 4 bytes of SELLO.
    const auto selectores = [&](char const *pszClave) {
        QString szHalladas;
        for (int n = 0; n <= 6; n++)
            szHalladas += QString::number(datos.BusKeyCual(n, hojas, sello, pszClave ? QByteArray(pszClave).leftJustified(4, '\0').constData() : nullptr, nullptr));
        return szHalladas;
    };
    // The keys in order are BB (record 3), DD (1) and FF (4). For DD the digits are equal 1,
    // greater 4, less 3, greater or equal 1, less or equal 1, first 3 and last 4.
    QCOMPARE(selectores("DD"), QString("1431134"));
    // CC was the key of the deleted record. It isn't found, but its neighbours on both sides are.
    QCOMPARE(selectores("CC"), QString("0131334"));
    QCOMPARE(selectores("BB"), QString("3103334"));
    QCOMPARE(selectores("ZZ"), QString("0040434"));
    // A null key counts as lower than all the others: "greater" finds the first record and "less"
    // finds none.
    QCOMPARE(selectores(nullptr), QString("0303034"));

    VCTabladir lista;
    const auto halla = [&](bool bHecha) { return bHecha ? Numeros(lista) : QString("failed"); };
    QCOMPARE(halla(datos.BusAll(hojas, lista)), QString("1 3 4 5"));
    // Both limits are included. With the zero that ends the literal, "BB\0" has exactly the 4
    // bytes of a key.
    QCOMPARE(halla(datos.BusTdLimites(hojas, sello, "BB\0", "DD\0", lista)), QString("3 1"));
    // Limits in the wrong order give an empty list, not a failure. An index that doesn't exist,
    // further down, does give a failure.
    QCOMPARE(halla(datos.BusTdLimites(hojas, sello, "DD\0", "BB\0", lista)), QString());
    QCOMPARE(halla(datos.BusTdParte(hojas, Id("IMPORTE"), nullptr, 0, lista)), QString("5 1 4"));      // the index excludes record 3
    QCOMPARE(halla(datos.BusTdParte(hojas, Id("NINGUNO"), nullptr, 0, lista)), QString("failed"));
    // With true all the words must be present, in any order. With false one of them is enough.
    QCOMPARE(halla(datos.BusTdPalabras(hojas, Id("CUERPO"), "fina rosca", true, lista)), QString("1"));
    QCOMPARE(halla(datos.BusTdPalabras(hojas, Id("CUERPO"), "fina rosca", false, lista)), QString("1 3 4"));
    QCOMPARE(halla(datos.BusTdPalabras(hojas, Id("CUERPO"), "nada", true, lista)), QString());
    QCOMPARE(halla(datos.BusTdTrozosPalabras(hojas, Id("PARTS"), "uer", lista)), QString("1 3 4"));
    QCOMPARE(halla(datos.BusCampoIgual(hojas, Id("IMPORTE"), VCDecimal(20), lista)), QString("1 4"));
    // Record 3, with IMPORTE 5, is found here although the index on IMPORTE leaves it out.
    QCOMPARE(halla(datos.BusCampoLimites(hojas, Id("IMPORTE"), VCDecimal(5), VCDecimal(12), lista)), QString("3 5"));
    VCKeydirArray claves(EMITipoIndice::ClaveUnica, 4);
    QVERIFY(datos.BusTkParte(hojas, sello, "F", 1, claves) && claves.GetCuenta() == 1);
    // An entry is the 4 bytes of the key followed by the record number in 4 bytes, the highest
    // first. The length is given because the entry contains zeros.
    QCOMPARE(claves.GetEntrada(0), QByteArray("FF\0\0\0\0\0\4", 8));
    VCKeyArray pedidas(4), ausentes(4);
    for (char const *pszClave : {"FF", "CC", "BB"})
        pedidas.Add(QByteArray(pszClave).leftJustified(4, '\0'));
    // The two kinds of table return a different result here, but must fill both lists alike. The
    // records may come in any order, so they are sorted before the comparison.
    QCOMPARE(bool(datos.BusKeyMultiLeerRegistros(Ficha("HOJAS").m_pRegistro, sello, pedidas, lista, ausentes)), m_baEn == "D_");
    lista.Ordenar();
    QCOMPARE(Numeros(lista), QString("3 4"));
    QCOMPARE(ausentes.GetCuenta(), 1);

    QCOMPARE(Pasos("= HOJAS 3 IMPORTE=15; = HOJAS 1 IMPORTE=1"), QString("0; 0"));
    QCOMPARE(halla(datos.BusTdParte(hojas, Id("IMPORTE"), nullptr, 0, lista)), QString("5 3 4"));
}

void tst_TablasEnMemoria::contenidos()
{
    QFETCH(QByteArray, en);
    m_baEn = en;
    const auto con = [this](char const *pszPalabra) {
        VCTabladir lista;
        return m_pEnsayo->Datos()->BusTdPalabras(Id(De("HOJAS")), Id("CUERPO"), pszPalabra, true, lista) ? Numeros(lista) : QString("failed");
    };
    // A change that doesn't touch the text must keep it.
    QCOMPARE(Pasos("+ HOJAS CUERPO=rosca; = HOJAS 1 NAME=otra; ? HOJAS CUERPO"), QString("0; 0; rosca"));
    VCClientFicha vista = Ficha("HOJAS"), copia = Ficha("HOJAS");
    // The copy is added as record 2 and must have its own text: the next step changes that of
    // record 1 and expects "rosca" to stay in the other.
    QVERIFY(vista.Leer(1) && copia.Leer(1) && copia.Agregar(0));
    QCOMPARE(Pasos("= HOJAS 1 CUERPO=chapa; ? HOJAS CUERPO"), QString("0; chapa, rosca"));
    QVERIFY(vista.Refresh());                            // a form that shows the record gets the new text
    QCOMPARE(con("rosca") + '/' + con("chapa"), QString("2/1"));
    // An empty text must also remove its words from the index, which the last line checks.
    QCOMPARE(Pasos("= HOJAS 1 CUERPO=; ? HOJAS CUERPO"), QString("0; , rosca"));
    QCOMPARE(con("chapa"), QString());
}

void tst_TablasEnMemoria::sinTransaccionSeMezcla()
{
    QFETCH(QByteArray, en);
    m_baEn = en;
    QCOMPARE(Haz("+ CARPETAS"), QString("0"));
    VCClientFicha carpeta = Ficha("CARPETAS");
    // This copy is read while SALDO is 0. The sheet added next brings the stored total to 5, and
    // writing the copy must change the name without putting the 0 back.
    QVERIFY(carpeta.Leer(1));
    QCOMPARE(Haz("+ HOJAS EN=1 IMPORTE=5"), QString("0"));
    Pon(carpeta, "NAME", VCDato(QString("nueva")));
    QVERIFY(carpeta.ModificarNoAsegurada());
    QCOMPARE(Pasos("? CARPETAS NAME; ? CARPETAS SALDO"), QString("nueva; 5"));
}

void tst_TablasEnMemoria::maestroEnDisco()
{
    m_baEn = "X_";
    QCOMPARE(Pasos("+ CARPETAS; + CARPETAS; + HOJAS EN=1 IMPORTE=5; ? CARPETAS SALDO"), QString("0; 0; 0; 5, 0"));
    VCClientFicha hoja = Ficha("HOJAS");
    QVERIFY(hoja.Leer(1));
    Pon(hoja, "IMPORTE", VCDato(8));
    QVERIFY(hoja.ModificarNoAsegurada());
    // The total of the first master is already reduced when the second master refuses the change. Only a
    // rollback of the whole transaction can undo this.
    QCOMPARE(Pasos("= HOJAS 1 EN=2 IMPORTE=666; ? CARPETAS SALDO; ? HOJAS IMPORTE"), QString("51; 8, 0; 8"));

    unsigned int nOtra = 0, nDeshecha = 0;
    QVERIFY(m_pEnsayo->m_pRaiz->IniciarTransaccion("Otra", &nOtra));
    // This transaction stays open and holds folder 1. The new sheet can't update its total and is
    // refused with 30, and it must not remain in memory either.
    QCOMPARE(Haz("= CARPETAS 1 NAME=ocupada", nOtra), QString("0"));
    QCOMPARE(Pasos("+ HOJAS EN=1 IMPORTE=1; ? HOJAS IMPORTE"), QString("30; 8"));
    QVERIFY(m_pEnsayo->m_pRaiz->AbortarTransaccion(nOtra));

    QVERIFY(m_pEnsayo->m_pRaiz->IniciarTransaccion("Deshecha", &nDeshecha));
    QCOMPARE(Haz("+ HOJAS EN=2 IMPORTE=3", nDeshecha), QString("0"));
    QVERIFY(m_pEnsayo->m_pRaiz->AbortarTransaccion(nDeshecha));
    QCOMPARE(Pasos("? HOJAS IMPORTE; ? CARPETAS SALDO"), QString("8, 3; 8, 0"));          // the sheet in memory stays
}

void tst_TablasEnMemoria::pluralesEnDisco()
{
    m_baEn = "Y_";
    // The folder in memory has to find its sheet on disk, both to refuse its deletion and to give
    // the sheet the new code.
    QCOMPARE(Pasos("+ CARPETAS; + HOJAS EN=1; - CARPETAS 1; = CARPETAS 1 ID=9; ? HOJAS EN"), QString("0; 0; 21; 0; 9"));
    VCClientFicha hoja = Ficha("HOJAS");
    QByteArray clave;
    bool bHallada = false;
    QVERIFY(hoja.Leer(1) && hoja.TicarMaestroFromCache(Id("Y_CARPETAS"), clave, bHallada) && bHallada);      // as for painting
}

// Totals are updated with the old values that are stored, even if the copy of the record that is written has others.
void tst_TablasEnMemoria::fichaSinReleer()
{
    QCOMPARE(Pasos("+ CARPETAS; + HOJAS EN=1 IMPORTE=10"), QString("0; 0"));
    VCClientFicha una = Ficha("HOJAS"), otra = Ficha("HOJAS"), carpeta = Ficha("CARPETAS");
    // The three copies are read before anything is written, so from the first write on they no
    // longer match what is stored.
    QVERIFY(una.Leer(1) && otra.Leer(1) && carpeta.Leer(1));
    Pon(una, "IMPORTE", VCDato(15));
    Pon(otra, "IMPORTE", VCDato(20));
    // The first write changes 10 to 15. The second has to take away the stored 15, not the 10 of
    // its own copy: 15 - 15 + 20 = 20, where the copy's value would give 25.
    QVERIFY(una.Modificar(0) && otra.Modificar(0));
    QCOMPARE(Haz("? CARPETAS SALDO"), QString("20"));
    Pon(carpeta, "ID", VCDato(5));
    // The changed code 5 was never written. The sheets must be looked for under the stored code 1,
    // or the folder would be deleted and leave them without one.
    QVERIFY(!carpeta.Eliminar(0));
    QCOMPARE(int(carpeta.m_pRegistro->m_nError), 21);
    Pon(una, "IMPORTE", VCDato(99));
    // Takes away the stored 20, not the 99 of this copy, so the total returns to 0.
    QVERIFY(una.Eliminar(0));
    Pon(otra, "IMPORTE", VCDato(7));
    QVERIFY(!otra.Modificar(0));
    // Another copy of a record that has been deleted meanwhile can't be written.
    QCOMPARE(int(otra.m_pRegistro->m_nError), 22);
    QCOMPARE(Pasos("? CARPETAS SALDO; + HOJAS EN=1 IMPORTE=4"), QString("0; 0"));
    // This kind of deletion leaves the total alone, so it stays 4 although the folder has no
    // sheets left.
    QVERIFY(una.Leer(2) && una.EliminarSinDesactualizar(0));
    QCOMPARE(Haz("? CARPETAS SALDO"), QString("4"));
}

void tst_TablasEnMemoria::posicionesYRegeneracion()
{
    const VCIdentificadorPrimario diario = Id("M_DIARIO");
    VCMainSucursalRunData &datos = *m_pEnsayo->Datos();
    QCOMPARE(Pasos("+ DIARIO NAME=c; + DIARIO NAME=b; + DIARIO NAME=a; - DIARIO 3; + DIARIO NAME=d"), QString("0; 0; 0; 0; 0"));
    VCRegFileInfo info;
    QVERIFY(datos.LoadInfoTabla(diario, info));
    // The next position is 5 and the count is 4, so the deleted position 3 is included in both.
    QCOMPARE(QString("%1 %2 %3").arg(info.m_szFichero).arg(info.m_nSiguiente).arg(info.m_nFichas), QString("M_DIARIO.dat 5 4"));
    // A table in memory can regenerate its indexes, but the regeneration of its data must report
    // failure.
    QVERIFY(datos.RegenerarIndicesTabla(diario, true, nullptr) && !datos.RegenerarDatosTabla(diario, false, nullptr));
    const std::unique_ptr<VCProcesadorListaClient> pLista(m_pEnsayo->Lista("M_DIARIO", "NAME", nullptr));
    QCOMPARE(Numeros(pLista->GetTabladir()), QString("2 1 4"));
    QCOMPARE(Haz("- DIARIO 2"), QString("0"));
    QVERIFY(pLista->EstaLeida(0));                       // views don't wait for a deleted record
    // Once emptied in this way, the table starts its positions again: the next record is number 1.
    datos.GetTablaEnMemoria(diario)->DeleteAllRegistros();
    QCOMPARE(Pasos("+ DIARIO NAME=e; = DIARIO 1 NAME=f; ? DIARIO NAME"), QString("0; 0; f"));
}

void tst_TablasEnMemoria::codigoDesbordado()
{
    QString szAviso;
    QObject oyente;
    // oyente is destroyed before szAviso when the test ends. That ends the connection, so the
    // function can't write to a string that is gone.
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, &oyente, [&szAviso](QString const &szTexto) { szAviso = szTexto; });
    // 255 is the last code that fits in 1 byte. There is none after it, so the next tab of the
    // same folder is refused.
    QCOMPARE(Pasos("+ CARPETAS ID=4; + PESTANAS EN=4 ID=255; + PESTANAS EN=4"), QString("0; 0; 33"));
    QCOMPARE(szAviso, QString("Código submaestro desbordado en tabla en memoria: Tabla=Pestañas Maestro=4"));
}

void tst_TablasEnMemoria::triggerLentoNoDetieneLecturas()
{
    const std::unique_ptr<QThread> pHilo(QThread::create([this] { Haz("+ HOJAS NAME=espera"); }));
    pHilo->start();
    // Also runs if a comparison below fails and leaves the test early. It lets the trigger
    // continue and waits for the thread, and this must happen before pHilo is destroyed, since a
    // QThread must not be destroyed while it runs.
    const auto sigue = qScopeGuard([&] {
        m_pEnsayo->PonGlobal("SIGUE", 1);
        pHilo->wait();
    });
    // Waits until the trigger has really begun. Without this the reading below could come before
    // the write, and prove nothing.
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    QCOMPARE(Haz("? HOJAS NAME"), QString("espera"));
}

// Two threads write details, which updates their master. Another thread writes a master, which updates
// its details. They mustn't block each other.
void tst_TablasEnMemoria::hilosALaVez()
{
    QCOMPARE(Pasos("+ CARPETAS; + CARPETAS; + HOJAS EN=2"), QString("0; 0; 0"));
    // Each run adds 1 to the same folder a hundred times. A lost update would leave the total
    // under 200.
    const auto apunta = [this] {
        for (int i = 0; i < 100; i++)
            Haz("+ HOJAS EN=1 IMPORTE=1");
    };
    const std::unique_ptr<QThread> pUno(QThread::create(apunta)), pOtro(QThread::create(apunta));
    pUno->start();
    pOtro->start();
    // Each new code has to be written to the sheet of this folder too, while the other threads add
    // to the same table.
    for (int n = 3; n <= 50; n++)
        Haz(QString("= CARPETAS 2 ID=%1").arg(n));
    // If the threads block each other, the wait ends after a minute and returns false.
    QVERIFY(pUno->wait(60000) && pOtro->wait(60000));
    QCOMPARE(Haz("? CARPETAS SALDO"), QString("200, 0"));
    QVERIFY(Haz("? HOJAS EN").startsWith("50, 1, 1"));
}

// The index's blocks become full, are split, and disappear again. A std::set must give the same results.
void tst_TablasEnMemoria::indiceContraUnConjunto()
{
    VCIndiceMemoria indice(Ensayo::Objeto(EMITipoMapObjeto::Tabla, "M_HOJAS")->GetObjeto(EMITipoMapObjeto::Indice, Id("SELLO")));
    std::set<quint32> claves;
    QRandomGenerator azar(7);
    // With the highest byte first, the order of the bytes is that of the numbers, so the index and
    // the set sort alike.
    const auto bytes = [](quint32 n) {
        n = qToBigEndian(n);
        return QByteArray(reinterpret_cast<char const *>(&n), 4);
    };
    for (int i = 0; i < 60000; i++) {
        // The first 20001 steps only add, which fills blocks. After that nine in ten remove, which
        // empties them again.
        const bool bQuita = i > 20000 && azar.bounded(10) > 0;
        // The first 3000 numbers come in ascending order, so each goes to the end of the index.
        // The later ones fall anywhere from 1 to 6000. 0 isn't used, because as a result it means
        // that nothing was found.
        const quint32 n = i < 3000 ? quint32(i + 1) : 1 + azar.bounded(6000u);
        // The record number is the key itself, so the result of a search can be compared with the
        // set directly. Adding an entry that exists or removing one that doesn't must have no
        // effect, as in a set.
        bQuita ? indice.Quita(bytes(n) + bytes(n)) : indice.Pon(bytes(n) + bytes(n));
        bQuita ? void(claves.erase(n)) : void(claves.insert(n));
        // From 0 to 6001, so that searches also go beyond the first and the last key.
        const quint32 nBuscada = azar.bounded(6002u);
        const auto itDesde = claves.lower_bound(nBuscada);
        QCOMPARE(indice.Busca(VCClavesGuardadas::IgualOMayor, bytes(nBuscada), nullptr), itDesde == claves.end() ? 0 : *itDesde);
        QCOMPARE(indice.Busca(VCClavesGuardadas::Menor, bytes(nBuscada), nullptr), itDesde == claves.begin() ? 0 : *std::prev(itDesde));
        // The limits include all possible keys. This compares the whole content and its order,
        // which the single searches don't see.
        if (i % 5000 == 0) {
            VCTabladir todas;
            indice.BuscaLimites(bytes(0), bytes(9000), todas);
            QVERIFY(std::equal(todas.begin(), todas.end(), claves.begin(), claves.end()));
        }
    }
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    Ensayo::EscribeSiLoPiden(CreaTodasLasGemelas);
    tst_TablasEnMemoria prueba;
    // Returns the number of failed tests, so the process ends with 0 only if all have passed.
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_tablasenmemoria.moc"
