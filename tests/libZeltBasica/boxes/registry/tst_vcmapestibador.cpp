#include "azar.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/control.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/frames/dock.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/dictionary/tabla.h"
#include "libZeltBasica/imagenes.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjdetabla.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include "protocol/cargaskrtl.h"
#include "services/carpetasusuario.h"
#include "services/sessions/vcsitio.h"
#include <QApplication>
#include <QDir>
#include <QMessageBox>
#include <QProcess>
#include <QPushButton>
#include <QScopeGuard>
#include <QTemporaryDir>
#include <QTimer>
#include <QtTest/QTest>
#include <csignal>
#include <sys/resource.h>

using Id = VCIdentificadorPrimario;
static constexpr auto Tabla = EMITipoMapObjeto::Tabla;

// Uses its own home folder. With arguments, the program is the second process of a test.
class tst_VCMapEstibador : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void guardaYReabre();
    void abreEnOtroProceso();
    void heredadaDeSitioCompartido();
    void heredadaQueNoEsta();
    void herenciaEnCirculo();
    void recargaConEnlacesPlurales();
    void dosEnlacesDeUnNombre();
    void textoQueNoSigue();
    void camposDeExtensiones();
    void tablaMudadaYSuCopia();
    void indiceNuevoTrasCambiarDeNombre();
    void enlacesAlAzar_data() { AlAzar::Rondas(1); }
    void enlacesAlAzar();
    void recargaDanada();
    void discoLleno();
    void muerteAlGuardar();
    void nombresQueSalenDeLaCarpeta();
    void preguntasAlCerrar_data();
    void preguntasAlCerrar();
    void buscaObjetos();
    void caminosDeCampo();
    void caminosDeControl();
    void dibujos();
    void jerarquia();
    void borrarCajasYSitios();
    void ficheroDeSitios();
    void ficheroDeSitiosDanado();
    void definicionesDeCaja();

private:
    VCMapCajaDatos *NuevaCaja(VCSitio *pSitio, QString const &szNombre);
    QString Mensajes() { return GetGestorMensajes()->ReadFile(); }

    VCSitio *m_pSitio = nullptr;
};

static QByteArray Lee(QString const &szPath)
{
    QFile fichero(szPath);
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
}

static void Escribe(QString const &szPath, QByteArray const &ba)
{
    QFile fichero(szPath);
    QVERIFY(fichero.open(QIODevice::WriteOnly));
    fichero.write(ba);
}

static QString Path(VCMapCaja const *pCaja)
{
    QString szPath;
    pCaja->GetPathLocal(szPath);
    return szPath;
}

void tst_VCMapEstibador::init()
{
    QString szKorlan;
    GetPathDirKorlan(szKorlan);
    QDir(szKorlan).removeRecursively();
    QVERIFY(QDir().mkpath(szKorlan));
    GetGestorMensajes()->InitSalidaFichero(szKorlan + "log.txt", false, "");
    m_pSitio = GetEstibador()->NewSitioLocal("Ventas", false, QString());
    QVERIFY(m_pSitio);
}

void tst_VCMapEstibador::cleanup()
{
    GetEstibador()->DeleteAllCajasDatos();
    GetEstibador()->DeleteAllCajasAplicacion();
    GetEstibador()->DeleteAllSitiosFromMemory();
    GetEstibador()->DeleteAllServidores();
}

VCMapCajaDatos *tst_VCMapEstibador::NuevaCaja(VCSitio *pSitio, QString const &szNombre)
{
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos(pSitio);
    pCaja->m_szNombre = szNombre;
    pCaja->NewObjeto(Tabla)->SetIdentificador(Id("CLIENTES"), false);
    return pCaja;
}

void tst_VCMapEstibador::guardaYReabre()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    const QString szID = pCaja->m_szID;
    QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, false));
    QVERIFY(!pCaja->IsModified() && pCaja->m_bBloqueada);
    QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, true));
    QVERIFY(!pCaja->m_bBloqueada);
    QCOMPARE(pCaja->m_nHistoria, 2);
    QCOMPARE(Lee(Path(pCaja)).left(7).toHex(' '), QByteArray("ca 1a 00 00 00 11 08"));

    GetEstibador()->DeleteCajaDatos(pCaja);
    pCaja = GetEstibador()->LoadCajaDatos(m_pSitio, szID, "Datos", nullptr);
    QVERIFY(pCaja && pCaja->GetObjeto(Tabla, Id("CLIENTES")));
    QVERIFY(!pCaja->IsModified() && !pCaja->m_bBloqueada);
    QCOMPARE(pCaja->m_nHistoria, 2);
    QCOMPARE(GetEstibador()->LoadCajaDatos(m_pSitio, szID, "Datos", nullptr), pCaja);
    QVERIFY(!GetEstibador()->LoadCajaDatos(m_pSitio, "noesta.kcd", "", nullptr));
    QCOMPARE(Mensajes(), QString());
}

// Second process of a test: opens an application box and prints the tables that it finds.
static int AbreYCuenta(QString const &szID)
{
    GetEstibador()->LoadSitios();
    VCMapCajaAplicacion *pCaja = GetEstibador()->LoadCajaAplicacion(GetEstibador()->GetSitioLocal("Ventas"), szID, "", nullptr);
    VCMapCaja::ListaObjetos tablas;
    if (pCaja)
        pCaja->GetAllObjetos(Tabla, tablas);
    for (VCMapObjeto const *pTabla : qAsConst(tablas))
        printf("%s", qPrintable(pTabla->GetFullID().ObtenerIDLegible()));
    return 0;
}

void tst_VCMapEstibador::abreEnOtroProceso()
{
    VCMapCajaDatos *pDatos = NuevaCaja(m_pSitio, "Datos generales");
    VCMapCajaAplicacion *pApp = GetEstibador()->NewCajaAplicacion(m_pSitio);
    pApp->m_aIDCajasHeredadas += pDatos->m_szID;
    pApp->m_aNombresCajasHeredadas += pDatos->m_szNombre;
    GetEstibador()->SaveAllCajasModificadas(true);
    QVERIFY(GetEstibador()->SaveSitios());
    QProcess proceso;
    proceso.start(QCoreApplication::applicationFilePath(), {"--abre", pApp->m_szID});
    QVERIFY(proceso.waitForFinished());
    QCOMPARE(proceso.readAllStandardOutput(), QByteArray("CLIENTES@Datos generales"));
}

void tst_VCMapEstibador::heredadaDeSitioCompartido()
{
    VCSitio *pCompartido = GetEstibador()->NewSitioLocal("Comun", true, QString());
    VCMapCajaDatos *pComun = NuevaCaja(pCompartido, "Comun");
    const QString szID = pComun->m_szID;
    QVERIFY(GetEstibador()->SaveCaja(pComun, true));
    GetEstibador()->DeleteCajaDatos(pComun);
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    pCaja->m_aIDCajasHeredadas = QStringList {szID};
    GetEstibador()->LoadCajasHeredadas(pCaja, nullptr);
    QCOMPARE(pCaja->m_aCajasHeredadas.size(), 1);
    QCOMPARE(pCaja->m_aCajasHeredadas.at(0)->m_pSitio, pCompartido);
    QCOMPARE(Mensajes(), QString());
}

void tst_VCMapEstibador::heredadaQueNoEsta()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    pCaja->m_aIDCajasHeredadas = QStringList {"perdida.kcd"};
    GetEstibador()->LoadCajasHeredadas(pCaja, nullptr);
    QCOMPARE(pCaja->m_aCajasHeredadas, QList<VCMapCaja *> {nullptr});
    QVERIFY(Mensajes().contains("No se localiza el proyecto heredado: perdida.kcd"));
}

void tst_VCMapEstibador::herenciaEnCirculo()
{
    VCMapCajaDatos *apCajas[2] = {NuevaCaja(m_pSitio, "A"), NuevaCaja(m_pSitio, "B")};
    for (int i = 0; i < 2; i++)
        apCajas[i]->m_aIDCajasHeredadas = QStringList {apCajas[1 - i]->m_szID, apCajas[1 - i]->m_szID};
    GetEstibador()->LoadCajasHeredadas(apCajas[0], nullptr);
    QCOMPARE(apCajas[1]->m_aCajasHeredadas, (QList<VCMapCaja *> {apCajas[0], apCajas[0]}));
}

// Plural links aren't stored. After a reload they must exist again with the same names,
// also those from boxes that inherit this one.
void tst_VCMapEstibador::recargaConEnlacesPlurales()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos"), *pEncima = NuevaCaja(m_pSitio, "Ventas");
    pEncima->m_aIDCajasHeredadas = QStringList {pCaja->m_szID};
    GetEstibador()->LoadCajasHeredadas(pEncima, nullptr);
    for (VCMapCajaDatos *p : {pCaja, pEncima}) {
        VCMapObjeto *pMaestro = pCaja->GetObjeto(Tabla, Id("CLIENTES")), *pTabla = p->NewObjeto(Tabla);
        if (p == pCaja)
            CrearCampoCodigo(pMaestro, EMIModoGenerarClaves::No);
        CrearEnlace(pMaestro, pTabla, true);
        GetEstibador()->CreaHistoricos(p);
    }
    const auto enlaces = [&] {
        QStringList aszEnlaces;
        for (VCMapObjeto const *pEnlace : *pCaja->GetObjeto(Tabla, Id("CLIENTES"))->GetSubcaja(EMITipoMapObjeto::Historico))
            aszEnlaces << pEnlace->GetIdentificador().GetTexto() + (GetIDTablaHistorico(pEnlace).GetTexto().startsWith(pCaja->m_szID) ? "" : "^");
        return aszEnlaces.join(' ');
    };
    const auto guardaYRelee = [&] {
        for (VCMapCajaDatos *p : {pCaja, pEncima}) {
            QVERIFY(GetEstibador()->SaveCajaDatos(p, false));
            GetEstibador()->ReloadCajaDatos(m_pSitio, p);
            QVERIFY(!p->IsModified());
        }
        GetEstibador()->ReinitHistoricos();
    };
    QCOMPARE(enlaces(), "TABLA TABLA1^");
    guardaYRelee();
    QCOMPARE(enlaces(), "TABLA TABLA1^");
    VCMapObjeto *pIndice = pCaja->GetObjeto(Tabla, Id("TABLA"))->GetSublista(EMITipoMapObjeto::Indice)->first();
    pIndice->SetIdentificadorOnly(Id("OTRO"), false);                // as by older versions, which don't update link names
    Escribe(Path(pCaja), ImagenKrtl(*pCaja));
    GetEstibador()->ReloadCajaDatos(m_pSitio, pCaja);
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(enlaces(), "TABLA TABLA1^");
    QVERIFY(pCaja->DeleteObjeto(pCaja->GetObjeto(Tabla, Id("TABLA"))));
    guardaYRelee();
    QCOMPARE(enlaces(), "TABLA1^");
}

// Two boxes were made separately over the same master, and both have a plural link named TABLA. When both are loaded, one
// link gets another name: always the same one, whichever box is loaded first.
void tst_VCMapEstibador::dosEnlacesDeUnNombre()
{
    VCMapCajaDatos *pComun = NuevaCaja(m_pSitio, "Comun");
    VCMapObjeto *pMaestro = pComun->GetObjeto(Tabla, Id("CLIENTES"));
    CrearCampoCodigo(pMaestro, EMIModoGenerarClaves::No);
    QVERIFY(GetEstibador()->SaveCajaDatos(pComun, true));            // true: releases the lock, as plural links don't change this box
    QStringList cajas;
    const auto enlaces = [&] {
        QStringList aszEnlaces;
        for (VCMapObjeto const *pEnlace : *pMaestro->GetSubcaja(EMITipoMapObjeto::Historico))
            aszEnlaces << pEnlace->GetIdentificador().GetTexto() + (GetIDTablaHistorico(pEnlace).GetTexto().startsWith(cajas.first()) ? " 1" : " 2");
        return aszEnlaces.join(", ");
    };
    const auto quita = [&] {
        for (QString const &szID : cajas) {
            if (VCMapCajaDatos *pCaja = GetEstibador()->GetCajaDatos(szID))
                GetEstibador()->DeleteCajaDatos(pCaja);
        }
        GetEstibador()->ReinitHistoricos();
    };
    const auto carga = [&](QList<int> const &orden) {
        quita();
        for (int n : orden)
            GetEstibador()->LoadCajaDatos(m_pSitio, cajas.at(n), QString(), nullptr)->m_bBloqueada = true;
        return enlaces();
    };
    const auto cargaEnAmbosOrdenes = [&] {
        const QString szPrimero = carga({0, 1}), szSegundo = carga({1, 0});
        GetEstibador()->ReinitHistoricos();
        return szPrimero == szSegundo && enlaces() == szSegundo ? szPrimero : szPrimero + " / " + szSegundo + " / " + enlaces();
    };
    for (char const *pszNombre : {"Ventas", "Compras"}) {
        VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, pszNombre);
        cajas << pCaja->m_szID;
        pCaja->m_aIDCajasHeredadas = QStringList {pComun->m_szID};
        GetEstibador()->LoadCajasHeredadas(pCaja, nullptr);
        CrearEnlace(pMaestro, pCaja->NewObjeto(Tabla), true);
        GetEstibador()->CreaHistoricos(pCaja);
        QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, false));
        quita();
    }
    cajas.sort();
    const auto guarda = [&cajas] {
        for (QString const &szID : cajas)
            QVERIFY(GetEstibador()->SaveCajaDatos(GetEstibador()->GetCajaDatos(szID), false));
    };
    QCOMPARE(cargaEnAmbosOrdenes(), "TABLA 1, TABLA1 2");
    // Each box still finds its own link under the name TABLA. Others find both links under their present names.
    const auto lleva = [&](int nCaja, char const *pszNombre) {
        VCMapObjeto const *pQuien = nCaja < 0 ? nullptr : GetEstibador()->GetCajaDatos(cajas.at(nCaja))->GetObjeto(Tabla, Id("TABLA"));
        VCMapObjeto const *pEnlace = BuscaHistorico(pMaestro, Id(pszNombre), pQuien);
        const int nLleva = pEnlace ? cajas.indexOf(GetIDTablaHistorico(pEnlace).GetTexto().section('@', 0, 0)) + 1 : 0;
        return QString::number(nLleva) + (pEnlace ? ' ' + GetNombreHistoricoPara(pEnlace, pQuien).GetTexto() : QString());
    };
    QCOMPARE(lleva(0, "TABLA"), "1 TABLA");
    QCOMPARE(lleva(1, "TABLA"), "2 TABLA");
    QCOMPARE(lleva(-1, "TABLA1"), "2 TABLA1");
    QList<VCMapCajaAplicacion *> aplicaciones;
    for (QStringList const &heredadas : {QStringList {cajas.last()}, cajas}) {
        aplicaciones << GetEstibador()->NewCajaAplicacion(m_pSitio);
        aplicaciones.last()->m_aIDCajasHeredadas = heredadas;
        GetEstibador()->LoadCajasHeredadas(aplicaciones.last(), nullptr);
    }
    VCMapObjeto *pProceso = aplicaciones.first()->NewObjeto(EMITipoMapObjeto::Proceso);
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(pMaestro->GetFullID());
    VCMapObjeto *pLinea = pProceso->GetNumeroObjetos(EMITipoMapObjeto::Instruccion) ? pProceso->GetSublista(EMITipoMapObjeto::Instruccion)->first()
                                                                                  : pProceso->NewObjeto(EMITipoMapObjeto::Instruccion);
    SetComandoInstruccion(pLinea, EMIComandoInstruccion::CargarHistorico);
    SetParamInstruccion(pLinea, 1, "TABLA");
    // In the new box TABLA means the link of the first data box.
    QVERIFY(GetEstibador()->MoverMapObjeto(pProceso, aplicaciones.last()));
    pProceso = aplicaciones.last()->GetSubcaja(EMITipoMapObjeto::Proceso)->first();
    QCOMPARE(GetParamInstruccion(pProceso->GetSublista(EMITipoMapObjeto::Instruccion)->first(), 1), "TABLA1");
    GetEstibador()->DeleteAllCajasAplicacion();
    guarda();
    carga({1});
    QCOMPARE(lleva(1, "TABLA1"), "2 TABLA");                         // TABLA1 was its name when both boxes were loaded
    QCOMPARE(cargaEnAmbosOrdenes(), "TABLA 1, TABLA1 2");
    QCOMPARE(carga({1}), "TABLA 2");

    carga({0, 1});                                                   // a table moves to the other box: its link keeps its name
    VCMapCajaDatos *pPrimera = GetEstibador()->GetCajaDatos(cajas.first()), *pSegunda = GetEstibador()->GetCajaDatos(cajas.last());
    QVERIFY(pSegunda->DeleteObjeto(pSegunda->GetObjeto(Tabla, Id("TABLA"))));
    QVERIFY(GetEstibador()->MoverMapObjeto(pPrimera->GetObjeto(Tabla, Id("TABLA")), pSegunda));
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(enlaces(), "TABLA 2");
    guarda();
    CrearEnlace(pMaestro, pPrimera->NewObjeto(Tabla), true);
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(enlaces(), "TABLA 2, TABLA2 1");
    guarda();
    QCOMPARE(cargaEnAmbosOrdenes(), "TABLA 2, TABLA2 1");

    carga({0});
    GetEstibador()->GetCajaDatos(cajas.first())->m_plurales.clear();             // older versions save no link names
    QVERIFY(GetEstibador()->SaveCajaDatos(GetEstibador()->GetCajaDatos(cajas.first()), false));
    QCOMPARE(cargaEnAmbosOrdenes(), "TABLA 2, TABLA2 1");

    // One of the tables moves to the box that both inherit. The other box can now see it,
    // but TABLA still means its own link there.
    QCOMPARE(lleva(0, "TABLA"), "1 TABLA");
    pComun->m_bBloqueada = true;
    QVERIFY(GetEstibador()->MoverMapObjeto(GetEstibador()->GetCajaDatos(cajas.last())->GetObjeto(Tabla, Id("TABLA")), pComun));
    QCOMPARE(lleva(0, "TABLA"), "1 TABLA");
    QVERIFY(GetEstibador()->SaveCajaDatos(pComun, false));
    carga({0, 1});
    QCOMPARE(lleva(0, "TABLA"), "1 TABLA");
}

// Scripts aren't changed when a table is renamed. The old name in them must still find the link of their own box,
// although another box has a link with this name.
void tst_VCMapEstibador::textoQueNoSigue()
{
    VCMapCajaDatos *pComun = NuevaCaja(m_pSitio, "Comun");
    VCMapObjeto *pMaestro = pComun->GetObjeto(Tabla, Id("CLIENTES"));
    CrearCampoCodigo(pMaestro, EMIModoGenerarClaves::No);
    QVERIFY(GetEstibador()->SaveCajaDatos(pComun, false));
    QStringList cajas;
    const auto guardaYQuita = [&] {
        for (QString const &szID : qAsConst(cajas)) {
            VCMapCajaDatos *pCaja = GetEstibador()->GetCajaDatos(szID);
            QVERIFY(!pCaja || (GetEstibador()->SaveCajaDatos(pCaja, false) && GetEstibador()->DeleteCajaDatos(pCaja)));
        }
        GetEstibador()->ReinitHistoricos();
    };
    const auto carga = [&] {
        for (QString const &szID : qAsConst(cajas))
            GetEstibador()->LoadCajaDatos(m_pSitio, szID, QString(), nullptr)->m_bBloqueada = true;
    };
    for (char const *pszNombre : {"Ventas", "Compras"}) {
        VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, pszNombre);
        cajas << pCaja->m_szID;
        pCaja->m_aIDCajasHeredadas = QStringList {pComun->m_szID};
        GetEstibador()->LoadCajasHeredadas(pCaja, nullptr);
        CrearEnlace(pMaestro, pCaja->NewObjeto(Tabla), true);
        GetEstibador()->CreaHistoricos(pCaja);
        guardaYQuita();
    }
    char const *pszAntes = "TABLA";
    for (char const *pszAhora : {"AVISOS", "VISITAS", "TABLA"}) {
        carga();
        VCMapObjeto *pTabla = GetEstibador()->GetCajaDatos(cajas.first())->GetObjeto(Tabla, Id(pszAntes));
        QVERIFY(pTabla->SetIdentificador(Id(pszAhora), false));
        QVERIFY(GetNombreHistoricoPara(BuscaHistorico(pMaestro, Id(pszAntes), pTabla), pTabla).GetTexto().startsWith(pszAhora));
        pszAntes = pszAhora;
        guardaYQuita();
        carga();
        for (QString const &szID : qAsConst(cajas)) {
            VCMapObjeto const *pQuien = GetEstibador()->GetCajaDatos(szID)->GetObjeto(Tabla, Id(szID == cajas.first() ? pszAhora : "TABLA"));
            VCMapObjeto const *pEnlace = BuscaHistorico(pMaestro, Id("TABLA"), pQuien);
            QVERIFY(pEnlace);
            QCOMPARE(GetIDTablaHistorico(pEnlace), pQuien->GetFullID());
            QVERIFY(szID != cajas.first() || GetNombreHistoricoPara(pEnlace, pQuien).GetTexto().startsWith(pszAhora));
        }
        guardaYQuita();
    }
    carga();
    VCMapCajaDatos *pPrimera = GetEstibador()->GetCajaDatos(cajas.first());
    QVERIFY(pPrimera->DeleteObjeto(pPrimera->GetObjeto(Tabla, Id("TABLA"))));
    guardaYQuita();
    carga();
    VCMapObjeto const *pQuien = GetEstibador()->GetCajaDatos(cajas.first())->GetObjeto(Tabla, Id("CLIENTES"));
    QVERIFY(!BuscaHistorico(pMaestro, Id("TABLA"), pQuien));
    QVERIFY(GetIDActualHistorico(pMaestro, Id("TABLA"), pQuien).IsEmpty());
}

// Two boxes were made separately over the same master. Each has an extension table with a field that uses a
// plural link, and both links have the same name.
void tst_VCMapEstibador::camposDeExtensiones()
{
    VCMapCajaDatos *pComun = NuevaCaja(m_pSitio, "Comun");
    VCMapObjeto *pMaestro = pComun->GetObjeto(Tabla, Id("CLIENTES"));
    CrearCampoCodigo(pMaestro, EMIModoGenerarClaves::No);
    QVERIFY(GetEstibador()->SaveCajaDatos(pComun, false));
    QStringList cajas;
    for (char const *pszNombre : {"Ventas", "Compras"}) {
        VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, pszNombre);
        cajas << pCaja->m_szID;
        pCaja->m_aIDCajasHeredadas = QStringList {pComun->m_szID};
        GetEstibador()->LoadCajasHeredadas(pCaja, nullptr);
        CrearEnlace(pMaestro, pCaja->NewObjeto(Tabla), true);
        VCMapObjeto *pExtension = pCaja->NewObjeto(Tabla);
        pExtension->SetIdentificadorOnly(Id("EXTENSION"), false);
        SetTipoTabla(pExtension, EMITipoTabla::MaestroExtension);
        pExtension->SetDataPropiedad(FilaTabla::TablaDeDatosPadre, pMaestro->GetFullID());
        CrearCampoCodigo(pExtension, EMIModoGenerarClaves::No);
        GetEstibador()->ReinitHistoricos();
        VCMapObjeto *pCampo = pExtension->NewObjeto(EMITipoMapObjeto::Campo);
        pCampo->SetIdentificadorOnly(Id("PRIMERO"), false);
        pCampo->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::SingularPorPosicion));
        pCampo->SetDataPropiedad(FilaCampo::EnlacePlural, Id("TABLA"));
        QCOMPARE(GetMapTablaEnlazada(pCampo), pCaja->GetObjeto(Tabla, Id("TABLA")));
        pCaja->m_plurales.clear();                       // older versions save no link names
        QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, false) && GetEstibador()->DeleteCajaDatos(pCaja));
        GetEstibador()->ReinitHistoricos();
    }
    for (QString const &szID : cajas)
        QVERIFY(GetEstibador()->LoadCajaDatos(m_pSitio, szID, QString(), nullptr));
    for (QString const &szID : cajas) {
        VCMapCajaDatos *pCaja = GetEstibador()->GetCajaDatos(szID);
        pCaja->m_bBloqueada = true;
        VCMapObjeto *pCampo = GetCampoByIDPrimario(pCaja->GetObjeto(Tabla, Id("EXTENSION")), Id("PRIMERO"));
        VCMapObjeto const *pEnlace = pCampo->GetObjetoPropiedad(FilaCampo::EnlacePlural);
        QVERIFY(pEnlace);
        QCOMPARE(GetIDTablaHistorico(pEnlace), GetIDTablaEnlazada(pCampo));
        pCampo->SetDataPropiedad(FilaCampo::EnlacePlural, Id("TABLA"));
        QCOMPARE(GetMapTablaEnlazada(pCampo), pCaja->GetObjeto(Tabla, Id("TABLA")));
    }
}

// A table moves to another box, and a new one gets its identifier in the old box. The
// links of the moved table must keep their names.
void tst_VCMapEstibador::tablaMudadaYSuCopia()
{
    VCMapCajaDatos *pComun = NuevaCaja(m_pSitio, "Comun");
    VCMapObjeto *pMaestro = pComun->GetObjeto(Tabla, Id("CLIENTES"));
    CrearCampoCodigo(pMaestro, EMIModoGenerarClaves::No);
    QList<VCMapCajaDatos *> cajas;
    for (char const *pszNombre : {"Ventas", "Compras"}) {
        cajas << NuevaCaja(m_pSitio, pszNombre);
        cajas.last()->m_aIDCajasHeredadas = QStringList {pComun->m_szID};
        GetEstibador()->LoadCajasHeredadas(cajas.last(), nullptr);
    }
    const auto crea = [&](VCMapCajaDatos *pCaja) {
        VCMapObjeto *pTabla = pCaja->NewObjeto(Tabla);
        CrearEnlace(pMaestro, pTabla, true);
        CrearEnlace(pMaestro, pTabla, true);
        return pTabla;
    };
    VCMapObjeto *pTabla = crea(cajas[0]);
    for (VCMapCajaDatos *pCaja : {pComun, cajas[0], cajas[1]})
        QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, false));
    QVERIFY(GetEstibador()->MoverMapObjeto(pTabla, cajas[1]));
    QCOMPARE(crea(cajas[0])->GetIdentificador(), Id("TABLA"));
    const auto enlaces = [&] {
        QStringList aszEnlaces;
        for (VCMapObjeto const *pEnlace : *pMaestro->GetSubcaja(EMITipoMapObjeto::Historico))
            aszEnlaces << pEnlace->GetIdentificador().GetTexto() + ' ' + GetEstibador()->GetObjeto(Tabla, GetIDTablaHistorico(pEnlace))->GetCaja()->m_szNombre;
        return aszEnlaces.join(", ");
    };
    const QString szEnlaces = "TABLA Compras, TABLA1 Compras, TABLA2 Ventas, TABLA3 Ventas";
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(enlaces(), szEnlaces);
    const QStringList aszIDs {cajas[0]->m_szID, cajas[1]->m_szID};
    for (VCMapCajaDatos *pCaja : qAsConst(cajas))
        QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, false) && GetEstibador()->DeleteCajaDatos(pCaja));
    for (QString const &szID : aszIDs)
        QVERIFY(GetEstibador()->LoadCajaDatos(m_pSitio, szID, QString(), nullptr));
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(enlaces(), szEnlaces);
}

// Two boxes have a table with a plural link named TABLA. One table is renamed, and the other one gets a second link. In the
// box of the other table, TABLA must still mean its first link.
void tst_VCMapEstibador::indiceNuevoTrasCambiarDeNombre()
{
    VCMapCajaDatos *pComun = NuevaCaja(m_pSitio, "Comun");
    VCMapObjeto *pMaestro = pComun->GetObjeto(Tabla, Id("CLIENTES"));
    CrearCampoCodigo(pMaestro, EMIModoGenerarClaves::No);
    QList<VCMapObjeto *> tablas;
    for (char const *pszNombre : {"Ventas", "Compras"}) {
        VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, pszNombre);
        pCaja->m_aIDCajasHeredadas = QStringList {pComun->m_szID};
        GetEstibador()->LoadCajasHeredadas(pCaja, nullptr);
        tablas << pCaja->NewObjeto(Tabla);
        CrearEnlace(pMaestro, tablas.last(), true);
    }
    GetEstibador()->ReinitHistoricos();
    const auto suIndice = [&] {
        VCMapObjeto const *pSuyo = BuscaHistorico(pMaestro, Id("TABLA"), tablas[1]);
        return pSuyo && GetIDTablaHistorico(pSuyo) == tablas[1]->GetFullID() ? GetIndiceHistorico(pSuyo).GetTexto() : QString();
    };
    const QString szIndice = suIndice();
    QVERIFY(!szIndice.isEmpty());
    QVERIFY(tablas[0]->SetIdentificador(Id("LLAMADAS"), false));
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(suIndice(), szIndice);
    CrearEnlace(pMaestro, tablas[1], true);
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(suIndice(), szIndice);
}

// Random boxes over the same master. Some were saved by older versions, some while others were loaded. The names of the
// plural links must not depend on the order in which the boxes are loaded.
void tst_VCMapEstibador::enlacesAlAzar()
{
    QFETCH(quint32, semilla);
    std::mt19937 azar(semilla);
    const auto hasta = [&azar](int n) { return int(azar() % quint32(n)); };
    VCMapCajaDatos *pComun = NuevaCaja(m_pSitio, "Comun");
    VCMapObjeto *pMaestro = pComun->GetObjeto(Tabla, Id("CLIENTES"));
    CrearCampoCodigo(pMaestro, EMIModoGenerarClaves::No);
    QVERIFY(GetEstibador()->SaveCajaDatos(pComun, false));
    QStringList cajas;
    const auto enlaces = [&] {
        QStringList aszEnlaces;
        QList<VCMapObjeto const *> historicos;
        pMaestro->GetObjetos(EMITipoMapObjeto::Historico, historicos);
        for (VCMapObjeto const *pEnlace : qAsConst(historicos))
            aszEnlaces << pEnlace->GetIdentificador().GetTexto() + '=' + GetIDTablaHistorico(pEnlace).GetTexto() + '.' + GetIndiceHistorico(pEnlace).GetTexto();
        aszEnlaces.sort();
        return aszEnlaces.join(", ");
    };
    const auto carga = [&](QStringList const &elegidas) {
        for (QString const &szID : qAsConst(cajas)) {
            if (VCMapCajaDatos *pCaja = GetEstibador()->GetCajaDatos(szID))
                GetEstibador()->DeleteCajaDatos(pCaja);
        }
        GetEstibador()->ReinitHistoricos();
        for (QString const &szID : elegidas)
            GetEstibador()->LoadCajaDatos(m_pSitio, szID, QString(), nullptr)->m_bBloqueada = true;
        return enlaces();
    };
    for (int i = 0; i < 4; i++) {
        carga({});
        VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, QString("Caja%1").arg(i));
        cajas << pCaja->m_szID;
        pCaja->m_aIDCajasHeredadas = QStringList {pComun->m_szID};
        GetEstibador()->LoadCajasHeredadas(pCaja, nullptr);
        VCMapObjeto *pTabla = pCaja->NewObjeto(Tabla);
        for (int n = 1 + hasta(2); n > 0; n--)
            CrearEnlace(pMaestro, pTabla, true);
        GetEstibador()->CreaHistoricos(pCaja);
        if (hasta(2))
            pCaja->m_plurales.clear();                               // older versions save no link names
        QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, false));
    }
    for (int i = 0; i < 15; i++) {
        std::shuffle(cajas.begin(), cajas.end(), azar);
        QStringList elegidas = cajas.mid(0, 2 + hasta(3));
        const QString szEnlaces = carga(elegidas);
        for (int n = 0; n < 4; n++) {
            std::shuffle(elegidas.begin(), elegidas.end(), azar);
            QCOMPARE(carga(elegidas), szEnlaces);
            GetEstibador()->ReinitHistoricos();
            QCOMPARE(enlaces(), szEnlaces);
        }
        if (hasta(3))
            QVERIFY(GetEstibador()->SaveCajaDatos(GetEstibador()->GetCajaDatos(elegidas.first()), false));
    }
}

void tst_VCMapEstibador::recargaDanada()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, false));
    const QByteArray ba = Lee(Path(pCaja));
    pCaja->NewObjeto(Tabla);
    Escribe(Path(pCaja), ba.left(ba.size() / 2));
    GetEstibador()->ReloadCaja(pCaja);
    QCOMPARE(pCaja->GetNumeroObjetos(Tabla), 2);                     // keeps the box in memory, as the file is damaged
    QVERIFY(pCaja->IsModified() && pCaja->m_bBloqueada);
    QVERIFY(Mensajes().contains("está dañado"));
    Escribe(Path(pCaja), ba);
    GetEstibador()->ReloadCaja(pCaja);
    QCOMPARE(pCaja->GetNumeroObjetos(Tabla), 1);
    QVERIFY(!pCaja->IsModified() && pCaja->m_bBloqueada);
}

// The disk is full after some bytes, then after more, until the box fits.
void tst_VCMapEstibador::discoLleno()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, false));
    const QString szPath = Path(pCaja);
    const QByteArray baAntes = Lee(szPath);
    for (int i = 0; i < 500; i++)
        pCaja->NewObjeto(Tabla);

    GetGestorMensajes()->Init(2, "");                                // no log: there would be no room for it either
    signal(SIGXFSZ, SIG_IGN);
    rlimit antes;
    getrlimit(RLIMIT_FSIZE, &antes);
    const auto alSalir = qScopeGuard([&] { setrlimit(RLIMIT_FSIZE, &antes); });
    int nFallos = 0;
    for (rlim_t nLibres = 0;; nLibres = nLibres * 2 + 1) {
        const rlimit limite {nLibres, antes.rlim_max};
        setrlimit(RLIMIT_FSIZE, &limite);
        if (GetEstibador()->SaveCajaDatos(pCaja, true))
            break;
        QCOMPARE(Lee(szPath), baAntes);
        QVERIFY(pCaja->IsModified() && pCaja->m_bBloqueada);
        QCOMPARE(pCaja->m_nHistoria, 1);
        nFallos++;
    }
    QVERIFY(nFallos > 5);
    VCMapCajaDatos leida;
    QVERIFY(GetEstibador()->LoadCajaDatosSinHerenciaFromDiscoSinGuardar(m_pSitio, pCaja->m_szID, &leida));
    QCOMPARE(leida.GetNumeroObjetos(Tabla), 501);
    QCOMPARE(QFileInfo(szPath).dir().entryList(QDir::Files).size(), 1);          // no incomplete files beside it
}

// Second process of a test: saves the box again and again, until it is killed.
static int GuardaSinParar(QString const &szID)
{
    GetEstibador()->LoadSitios();
    VCMapCajaDatos *pCaja = GetEstibador()->LoadCajaDatos(GetEstibador()->GetSitioLocal("Ventas"), szID, "", nullptr);
    for (; pCaja; pCaja->m_bBloqueada = true) {
        GetEstibador()->SaveCajaDatos(pCaja, false);
        printf(".");
        fflush(stdout);
    }
    return 1;
}

void tst_VCMapEstibador::muerteAlGuardar()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    for (int i = 0; i < 2000; i++)
        pCaja->NewObjeto(Tabla);
    QVERIFY(GetEstibador()->SaveCajaDatos(pCaja, true) && GetEstibador()->SaveSitios());
    int nHistoria = 1;
    for (int i = 0; i < 8; i++) {
        QProcess proceso;
        proceso.start(QCoreApplication::applicationFilePath(), {"--guarda", pCaja->m_szID});
        QVERIFY(proceso.waitForReadyRead());                         // has saved once, and is now saving again
        QTest::qSleep(1 + 5 * i);
        proceso.kill();
        QVERIFY(proceso.waitForFinished());
        VCMapCajaDatos leida;
        QVERIFY(GetEstibador()->LoadCajaDatosSinHerenciaFromDiscoSinGuardar(m_pSitio, pCaja->m_szID, &leida));
        QCOMPARE(leida.GetNumeroObjetos(Tabla), 2001);
        QVERIFY(leida.m_nHistoria > nHistoria);
        nHistoria = leida.m_nHistoria;
    }
}

void tst_VCMapEstibador::nombresQueSalenDeLaCarpeta()
{
    QString szSitios;
    GetPathDirSitios(szSitios);
    for (char const *psz : {"..", "", "a/../..", "/tmp"})
        QVERIFY(!GetEstibador()->NewSitioLocal(psz, false, QString()));
    Escribe(szSitios + "fuera.kcd", "x");
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    pCaja->m_szID = "../fuera.kcd";
    QVERIFY(!GetEstibador()->SaveCajaDatos(pCaja, false));
    QVERIFY(!GetEstibador()->LoadCajaDatos(m_pSitio, "../fuera.kcd.kcd", "", nullptr));
    unsigned short nError = 77;
    QVERIFY(!GetEstibador()->EliminarCajaDelDisco(m_pSitio, "../fuera.kcd", &nError));
    QCOMPARE(nError, 0);                                             // only servers return error codes
    QCOMPARE(Lee(szSitios + "fuera.kcd"), QByteArray("x"));

    auto *pSinNombre = new VCSitio;                                  // as read from a damaged file
    GetEstibador()->AddSitios({pSinNombre});
    QVERIFY(!GetEstibador()->DeleteSitio(pSinNombre));
    QCOMPARE(GetEstibador()->GetSitios(), QList<VCSitio *> {m_pSitio});
    QVERIFY(QFile::exists(szSitios + "fuera.kcd"));
}

void tst_VCMapEstibador::preguntasAlCerrar_data()
{
    QTest::addColumn<QList<int>>("respuestas");
    QTest::addColumn<bool>("cerrar");
    QTest::addColumn<int>("modificadas");
    QTest::newRow("save all") << QList<int> {QMessageBox::SaveAll} << true << 0;
    QTest::newRow("save, then cancel") << QList<int> {QMessageBox::Save, QMessageBox::Cancel} << false << 2;
    QTest::newRow("discard") << QList<int> {QMessageBox::Discard, QMessageBox::Save, QMessageBox::Discard} << true << 2;
}

void tst_VCMapEstibador::preguntasAlCerrar()
{
    QFETCH(QList<int>, respuestas);
    QList<VCMapCajaDatos *> cajas;
    for (int i = 0; i < 3; i++)
        cajas += NuevaCaja(m_pSitio, "Ventas");
    cajas.at(0)->m_szVersion = "2";
    QStringList aszTitulos;
    QTimer timer;
    connect(&timer, &QTimer::timeout, [&] {
        if (auto *pBox = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
            aszTitulos += pBox->windowTitle();
            pBox->button(QMessageBox::StandardButton(respuestas.takeFirst()))->click();
        }
    });
    timer.start(1);
    QTEST(GetEstibador()->maybeSaveAllCajasModificadas(nullptr), "cerrar");
    QCOMPARE(aszTitulos.first(), QString("Ventas 2"));
    QVERIFY(respuestas.isEmpty());
    QTEST(int(std::count_if(cajas.begin(), cajas.end(), [](VCMapCaja *p) { return p->IsModified(); })), "modificadas");

    cajas.at(0)->m_bBloqueada = true;                                // a box that can't be saved prevents closing
    cajas.at(0)->NewObjeto(Tabla);
    QDir(QFileInfo(Path(cajas.at(0))).path()).removeRecursively();
    respuestas = {QMessageBox::Save};
    QVERIFY(!GetEstibador()->maybeSaveAllCajasModificadas(nullptr));
}

void tst_VCMapEstibador::buscaObjetos()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    pCaja->m_szAlias = "D";
    VCMapObjeto *pTabla = pCaja->GetObjeto(Tabla, Id("CLIENTES"));
    VCMapEstibador *pEstibador = GetEstibador();
    QCOMPARE(pEstibador->GetObjeto(Tabla, pTabla->GetFullID()), pTabla);
    QCOMPARE(VCIdentificadorTotal(Tabla, pTabla->GetFullID()).GetMapObjeto(), pTabla);
    QCOMPARE(VCIdentificadorTotal(Tabla, pTabla->GetFullID()).ObtenerIDLegibleConTipoObjeto(), QString("Tabla CLIENTES@Datos"));
    QCOMPARE(pEstibador->GetObjeto(Tabla, "D/CLIENTES"), pTabla);
    QCOMPARE(pEstibador->GetObjeto(Tabla, pCaja->m_szID + "/CLIENTES"), pTabla);
    for (char const *psz : {"D", "D/CLIENTES/X", "X/CLIENTES", "D/", ""})
        QVERIFY(!pEstibador->GetObjeto(Tabla, psz));
    VCIdentificadorRef id;
    QVERIFY(pEstibador->ConvertStringToIdRef("D/CLIENTES", id) && id == pTabla->GetFullID());
    QCOMPARE(pEstibador->ObtenerIDLegible(QString("x @ A  B ")), QString("A B@?"));
}

void tst_VCMapEstibador::caminosDeCampo()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    VCMapObjeto *pClientes = pCaja->GetObjeto(Tabla, Id("CLIENTES")), *pPaises = pCaja->NewObjeto(Tabla);
    const auto Campo = [](VCMapObjeto *pTabla, char const *psz) {
        VCMapObjeto *pCampo = pTabla->NewObjeto(EMITipoMapObjeto::Campo);
        pCampo->SetIdentificador(Id(psz), false);
        return pCampo;
    };
    VCMapObjeto *pPais = Campo(pClientes, "PAIS"), *pNombre = Campo(pPaises, "NOMBRE");
    pPais->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::Maestro));
    pPais->SetDataPropiedad(FilaCampo::TablaEnlazada, pPaises->GetFullID());
    QCOMPARE(GetEstibador()->GetCampo(pClientes->GetFullID(), "PAIS"), pPais);
    QCOMPARE(GetEstibador()->GetCampo(pClientes->GetFullID(), "PAIS.NOMBRE"), pNombre);
    for (char const *psz : {"", "NOMBRE", "PAIS.NADA", "PAIS.NOMBRE.X"})
        QVERIFY(!GetEstibador()->GetCampo(pClientes->GetFullID(), psz));
}

void tst_VCMapEstibador::caminosDeControl()
{
    VCMapCajaAplicacion *pApp = GetEstibador()->NewCajaAplicacion(m_pSitio);
    VCMapObjeto *pFicha = pApp->NewObjeto(EMITipoMapObjeto::Formulario), *pOtra = pApp->NewObjeto(EMITipoMapObjeto::Formulario);
    VCMapObjeto *pMarco = pApp->NewObjeto(EMITipoMapObjeto::Marco), *pDock = pMarco->NewObjeto(EMITipoMapObjeto::Dock);
    pMarco->SetIdentificador(Id("AUTOEXEC"), false);
    SetIdObjetoDock(pDock, VCIdentificadorTotal(EMITipoMapObjeto::Formulario, pFicha->GetFullID()));
    VCMapObjeto *pPila = pFicha->NewObjeto(EMITipoMapObjeto::Control), *pSub = pPila->NewObjeto(EMITipoMapObjeto::Subcontrol);
    SetTipoControl(pPila, EMITipoControl::PilaDeFormularios);
    SetFormularioSubcontrol(pSub, pOtra->GetFullID());
    VCMapObjeto *pBoton = pOtra->NewObjeto(EMITipoMapObjeto::Control);
    const auto Busca = [&](char const *psz) { return GetEstibador()->GetControl(pFicha, psz); };
    QCOMPARE(Busca(""), pFicha);
    QCOMPARE(Busca("CONTROL"), pPila);
    QCOMPARE(Busca("CONTROL.SUBCONTROL"), pOtra);
    QCOMPARE(Busca("CONTROL.SUBCONTROL.CONTROL"), pBoton);
    QCOMPARE(Busca(".AUTOEXEC"), pMarco);
    QCOMPARE(Busca(".AUTOEXEC.DOCK.CONTROL"), pPila);
    for (char const *psz : {".", ".OTRO", "NADA", "CONTROL.NADA", ".AUTOEXEC.DOCK.NADA"})
        QVERIFY(!Busca(psz));
}

void tst_VCMapEstibador::dibujos()
{
    VCMapCajaAplicacion *pApp = GetEstibador()->NewCajaAplicacion(m_pSitio);
    pApp->m_szAlias = "APP";
    VCMapObjeto *pDibujo = pApp->NewObjeto(EMITipoMapObjeto::Dibujo);
    pDibujo->SetDataPropiedad(FilaDibujo::Imagen, VCImagen(QImage(3, 2, QImage::Format_RGB32)));
    VCImagen imagen;
    QVERIFY(imagen.loadResource("APP/DIBUJO"));
    QCOMPARE(imagen.GetImage().size(), QSize(3, 2));
    QVERIFY(!imagen.loadResource("APP") && !imagen.loadResource("APP/OTRO") && !imagen.isNull());
}

void tst_VCMapEstibador::jerarquia()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos");
    VCMapObjeto *pCampo = pCaja->GetObjeto(Tabla, Id("CLIENTES"))->NewObjeto(EMITipoMapObjeto::Campo);
    QString szID;
    GetEstibador()->ComponerIdObjetoConJerarquia(pCampo, szID, false);
    QCOMPARE(szID, QString("0   CLIENTES.1   CAMPO"));
    QCOMPARE(GetEstibador()->DescomponerIdObjetoConJerarquia(szID, pCaja), pCampo);
    QCOMPARE(GetEstibador()->DescomponerIdObjetoConJerarquia("0   CLIENTES..1\t\t CAMPO", pCaja), pCampo);
    for (char const *psz : {".0   CLIENTES", "0   NADIE.1   CAMPO", "nadie@0   CLIENTES", ""})
        QVERIFY(!GetEstibador()->DescomponerIdObjetoConJerarquia(psz, pCaja));
    QVERIFY(!GetEstibador()->DescomponerIdObjetoConJerarquia(szID, nullptr));
    GetEstibador()->ComponerIdObjetoConJerarquia(pCampo, szID, true);
    QCOMPARE(GetEstibador()->DescomponerIdObjetoConJerarquia(szID, nullptr), pCampo);
}

void tst_VCMapEstibador::borrarCajasYSitios()
{
    VCMapCajaDatos *pUna = NuevaCaja(m_pSitio, "A"), *pOtra = NuevaCaja(m_pSitio, "B");
    pOtra->m_aIDCajasHeredadas = QStringList {pUna->m_szID};
    GetEstibador()->LoadCajasHeredadas(pOtra, nullptr);
    QVERIFY(GetEstibador()->DeleteCajaDatos(5) && GetEstibador()->DeleteCajaDatos(0));
    QCOMPARE(pOtra->m_aCajasHeredadas, QList<VCMapCaja *> {nullptr});
    QVERIFY(!GetEstibador()->DeleteSitioFromMemory(m_pSitio));       // one of its boxes is loaded
    QVERIFY(GetEstibador()->SaveCaja(pOtra, true));
    const QString szCarpeta = QFileInfo(Path(pOtra)).path();
    QVERIFY(GetEstibador()->DeleteSitio(m_pSitio));
    QVERIFY(!QDir(szCarpeta).exists() && GetEstibador()->GetSitios().isEmpty() && GetEstibador()->GetAllCajas().isEmpty());
}

void tst_VCMapEstibador::ficheroDeSitios()
{
    VCMapEstibador *pEstibador = GetEstibador();
    pEstibador->m_aszServidores = QStringList {"krtl://srv"};
    pEstibador->m_aszServidores2 = QStringList {"x"};
    VCSitio *pRemoto = pEstibador->AddSitioRemoto("krtl://srv", "Compras", true);
    QCOMPARE(pEstibador->AddSitioRemoto("krtl://srv", "Compras", false), pRemoto);
    QVERIFY(!pEstibador->DeleteServidor(0));
    QVERIFY(pEstibador->SaveSitios());
    pEstibador->DeleteAllSitiosFromMemory();
    pEstibador->DeleteAllServidores();
    QVERIFY(pEstibador->LoadSitios() && !pEstibador->m_bSitiosCambiados);
    QCOMPARE(pEstibador->m_aszServidores2, QStringList {"x"});
    QCOMPARE(pEstibador->GetSitios().size(), 2);
    QVERIFY(pEstibador->GetSitioRemoto("krtl://srv", "Compras")->EsCompartida());
    pEstibador->DeleteServerAndSitiosFromMemory("krtl://srv");
    QCOMPARE(pEstibador->GetSitios().size(), 1);
    QVERIFY(pEstibador->m_aszServidores.isEmpty() && pEstibador->m_aszServidores2.isEmpty());

    VCMapEstibador otro, despues;                                    // simulate another program, and one that starts later
    otro.LoadSitios();
    QVERIFY(otro.NewSitioLocal("De otro", false, QString()) && otro.SaveSitios());
    QVERIFY(pEstibador->DeleteSitioFromMemory(pEstibador->AddSitioRemoto("krtl://srv", "De otro", false)) && pEstibador->SaveSitios());
    QVERIFY(despues.LoadSitios() && despues.GetSitioLocal("De otro") && despues.GetSitios().size() == 2);
    QVERIFY(pEstibador->DeleteSitio(pEstibador->GetSitioLocal("De otro")) && pEstibador->SaveSitios() && pEstibador->GetSitios().size() == 1);
    QVERIFY(pEstibador->NewSitioLocal("Olvidada", false, QString()) && pEstibador->SaveSitios());
    QVERIFY(pEstibador->DeleteSitioFromMemory(1) && pEstibador->SaveSitios() && pEstibador->GetSitios().size() == 1);

    VCSitio *pConMas = pEstibador->NewSitioLocal("Con más", false, QString());
    QVERIFY(pConMas && pEstibador->SaveSitios());
    QString szCarpeta;
    pConMas->GetPathLocal(szCarpeta);
    QVERIFY(QDir(szCarpeta).mkdir(".git"));
    QVERIFY(!pEstibador->DeleteSitio(pConMas) && QDir(szCarpeta).exists());          // contains a folder that isn't ours
    QVERIFY(pEstibador->SaveSitios() && !pEstibador->GetSitioLocal("Con más"));
}

void tst_VCMapEstibador::ficheroDeSitiosDanado()
{
    VCMapEstibador *pEstibador = GetEstibador();
    QVERIFY(pEstibador->SaveSitios());
    QString szPath;
    GetPathFileSitios(szPath);
    const QByteArray ba = Lee(szPath);
    for (int i = 0; i < ba.size(); i++) {
        pEstibador->DeleteAllSitiosFromMemory();
        Escribe(szPath, ba.left(i));
        QVERIFY2(!pEstibador->LoadSitios(), qPrintable(QString::number(i)));
    }
    pEstibador->m_bSitiosCambiados = true;
    QVERIFY(pEstibador->SaveSitios());
    QCOMPARE(Lee(szPath + ".bak"), ba.left(ba.size() - 1));          // the damaged file is kept, so that it can be repaired
    const QByteArray baAntes = Lee(szPath);
    VCMapEstibador otro;                                             // simulates a program that hasn't read the file
    otro.m_bSitiosCambiados = true;
    QVERIFY(otro.SaveSitios());
    QCOMPARE(Lee(szPath + ".bak"), baAntes);
}

void tst_VCMapEstibador::definicionesDeCaja()
{
    VCMapCajaDatos *pCaja = NuevaCaja(m_pSitio, "Datos generales");
    pCaja->m_gestorPaletas.m_mapPaletas["P"].setColor(QPalette::Active, QPalette::Window, Qt::red);
    pCaja->addDefineFont("F", QFont("Arial", 12, QFont::Bold));
    VCColor color;
    color.m_nTipo = VCColor::RolPaleta;
    color.m_valor = pCaja->m_szID + ":P";
    QCOMPARE(color.getColor(QPalette::Active), QColor(Qt::red));
    QCOMPARE(color.GetDescripcion(), QString("P@Datos generales: Ventana"));
    color.m_valor = pCaja->m_szID + ":Q";
    QVERIFY(!color.getColor(QPalette::Active).isValid());
    VCFont font;
    font.setDefineFont(pCaja->m_szID + ":F");
    QCOMPARE(font.getDescripcion(), QString("Datos generales:F(Arial,12, negrita)"));
}

int main(int argc, char **argv)
{
    QTemporaryDir casa;
    if (argc != 3)
        qputenv("HOME", casa.path().toLocal8Bit());
    QApplication app(argc, argv);
    const QStringList aszArgumentos = app.arguments();
    if (aszArgumentos.value(1) == "--abre")
        return AbreYCuenta(aszArgumentos.at(2));
    if (aszArgumentos.value(1) == "--guarda")
        return GuardaSinParar(aszArgumentos.at(2));
    tst_VCMapEstibador test;
    return QTest::qExec(&test, argc, argv);
}
#include "tst_vcmapestibador.moc"
