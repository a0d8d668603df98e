#pragma once
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "dialogosprueba.h"
#include "editviews/base/vcmapobjetoeditview.h"
#include "frame/vcentorno.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "libZeltGuiMap/editviews/edicionprueba.h"
#include "model/vcmaperrorinfo.h"
#include "platform/server/servidorprueba.h"
#include "project/vcarbolproyecto.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "shell/vcsettings.h"
#include <QDockWidget>
#include <QMenu>
#include <QMenuBar>

// Replaces QTEST_MAIN. Changing a box that isn't locked throws an exception, which ends the
// test: only VCAplicacionEntorno catches it.
#define ENTORNO_MAIN(Prueba) ENTORNO_MAIN_CON(QApplication, Prueba)
#define ENTORNO_MAIN_CON(Aplicacion, Prueba) \
    int main(int argc, char *argv[]) \
    { \
        VCEntorno::PreparaProceso(); \
        Aplicacion app(argc, argv); \
        Prueba prueba; \
        return QTest::qExec(&prueba, argc, argv); \
    }

// Returns the top-level objects of all boxes.
inline QList<VCMapObjeto *> Principales()
{
    QList<VCMapObjeto *> objetos;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        for (int n = 0; n < NumeroTiposMapObjeto; n++)
            if (auto const *pSubcaja = pCaja->GetSubcaja(EMITipoMapObjeto(n)))
                objetos += pSubcaja->values();
    }
    return objetos;
}

// The development environment with its real window. Opens the workshop application (taller) and the examples (muestras).
class EntornoAbierto
{
public:
    // Opens the solution on a server, as user "ana". No box is locked yet. bConFichas: also creates
    // records, for tests that read them with a client.
    bool AbreEnServidor(bool bConFichas = false)
    {
        const bool bDatos = bConFichas ? Taller({"data", m_servidor.GetSenda(""), "--specimens"})
            : Taller({"boxes", m_casa.filePath("cajas"), "--specimens"})
                && m_servidor.Verbo({"deploy", "Taller", m_casa.filePath("cajas")}) == 0
                && m_servidor.Verbo({"user", "ana"}) == 0;
        return bDatos && m_servidor.Empieza() && Empieza() && Solucion().Abre(QUrl(GetUrl("/Taller")));
    }
    // Opens a local solution. This is faster, and all boxes may be changed.
    bool AbreLocal(char const *pszIdioma = "es_ES")
    {
        VCSitio *pSitio = Empieza(pszIdioma) ? GetEstibador()->NewSitioLocal("Taller", false, QString()) : nullptr;
        QString szCarpeta;
        if (pSitio)
            pSitio->GetPathLocal(szCarpeta);
        return pSitio && Taller({"boxes", szCarpeta, "--specimens"}) && Solucion().Abre(pSitio);
    }
    // Starts the environment without a solution. If it is running already, ends it first and keeps its home folder.
    bool Empieza(char const *pszIdioma = "es_ES")
    {
        m_pEntorno.reset();
        qputenv("HOME", m_casa.path().toLocal8Bit());
        QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, m_casa.path());
        QSettings ajustes("Korlan", "Drafton");
        ajustes.setValue("Locale", pszIdioma);
        ajustes.setValue("IsTheSystemLocale", false);
        ajustes.setValue("MainWindow/Size", QSize(1400, 860));       // also on a small screen
        m_pEntorno = std::make_unique<VCEntorno>();
        return QTest::qWaitForWindowActive(&Ventana());
    }

    VCVentanaEntorno &Ventana() const { return *m_pEntorno->m_pVentana; }
    VCSolucionAbierta &Solucion() const { return Ventana().GetSolucion(); }
    VCArbolProyecto &Arbol() const { return *Ventana().findChild<VCArbolProyecto *>(); }
    // Returns the widget of this class in the dock of this name; null if there is none.
    template <typename Widget> Widget *EnDock(char const *pszDock) const
    {
        auto *pDock = Ventana().findChild<QDockWidget *>(pszDock);
        return pDock ? pDock->findChild<Widget *>() : nullptr;
    }

    // pszAlias: TALLERDAT, TALLER, MUESTRASDAT or MUESTRAS.
    static VCMapCaja *Caja(char const *pszAlias) { return GetEstibador()->GetCajaByAlias(pszAlias); }
    static VCMapObjeto *Objeto(EMITipoMapObjeto eTipo, char const *pszID)        // searches all boxes
    {
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
            if (VCMapObjeto *pObjeto = pCaja->GetObjeto(eTipo, VCIdentificadorPrimario(pszID)))
                return pObjeto;
        }
        return nullptr;
    }
    // Returns the identifiers of the top-level objects in which the program's own check finds errors.
    static QStringList GetErrores()
    {
        QList<VCMapErrorInfo *> errores;
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->GetObjetosConErrores(errores);
        QStringList aszObjetos;
        for (VCMapErrorInfo const *pError : qAsConst(errores))
            aszObjetos.append(pError->m_idObjeto.GetTexto());
        qDeleteAll(errores);
        return aszObjetos;
    }
    // Selects the object's row in the project tree, and sets the focus to the tree.
    void Senala(VCMapObjeto *pObjeto) const
    {
        Ventana().Localiza(pObjeto);
        Ventana().MuestraDock(&Arbol());
    }
    template <typename Vista = QWidget> Vista *Abre(EMITipoMapObjeto eTipo, char const *pszID) const
    {
        QWidget *pVista = Ventana().AbreObjeto(Objeto(eTipo, pszID));
        Calma();
        return dynamic_cast<Vista *>(pVista);
    }

    // Returns the command of the menu bar with this text (without "&") or, if there is none, the first one whose text
    // begins with it. Null if there is none either.
    QAction *Entrada(QString const &szTexto) const
    {
        Calma();
        QAction *pParecida = nullptr;
        for (QAction const *pMenu : Ventana().menuBar()->actions()) {
            for (QAction *pEntrada : pMenu->menu()->actions()) {
                if (pEntrada->iconText() == szTexto)
                    return pEntrada;
                if (!pParecida && pEntrada->iconText().startsWith(szTexto))
                    pParecida = pEntrada;
            }
        }
        return pParecida;
    }
    void Elige(QString const &szTexto) const
    {
        QAction *pEntrada = Entrada(szTexto);
        QVERIFY2(pEntrada && pEntrada->isEnabled(), qPrintable(szTexto));
        pEntrada->trigger();
        Calma();
    }
    // Sends keys such as "Ctrl+Z" to the widget with the focus.
    void Pulsa(char const *pszTeclas) const
    {
        Calma();
        QTest::keySequence(QApplication::focusWidget() ? QApplication::focusWidget() : &Ventana(), QKeySequence(pszTeclas));
        Calma();
    }
    void Escribe(QString const &szTexto) const           // only ASCII; then presses Return
    {
        QTest::keyClicks(QApplication::focusWidget(), szTexto);
        Pulsa("Return");
    }
    // Handles pending events. Also activates the window again after a dialog, as there may
    // be no window manager that does so.
    void Calma() const
    {
        QCoreApplication::processEvents();
        if (!QApplication::activeWindow() || !QApplication::activeWindow()->isVisible())
            QApplication::setActiveWindow(&Ventana());
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        QCoreApplication::processEvents();
    }
    // Saves a picture entorno_NAME.png in the folder that the environment variable FOTOS names. Does nothing without FOTOS.
    void Foto(QString const &szNombre, QWidget *pWidget = nullptr) const
    {
        Retrata(pWidget ? pWidget : &Ventana(), "entorno_" + szNombre, 100);
    }

    QString GetUrl(QString const &szSenda) const { return m_servidor.GetUrl().replace("krtl://", "krtl://ana:@") + szSenda; }
    // Returns a stored value, read by a client that opens the application anew. campo:
    // {TABLE, CODE, FIELD}. "?" if that fails.
    QString ClienteLee(QStringList const &campo) const
    {
        QProcess cliente;
        cliente.start(qEnvironmentVariable("BIN") + "/taller", QStringList {"get", GetUrl("/TALLER")} + campo);
        cliente.waitForFinished();
        return cliente.exitCode() == 0 ? QString::fromUtf8(cliente.readAllStandardOutput()).trimmed() : "?";
    }
    QString m_szOtro = "luis";
    // Lets another developer lock the box. With an image, he also saves it as the box's new version and unlocks the box.
    bool OtroBloquea(VCMapCaja const *pCaja, QByteArray const &baImagenComprimida = QByteArray())
    {
        QList<VCSitio *> sitios;
        if (m_szClaveOtro.isEmpty() && m_servidor.Verbo({"user", m_szOtro, "--admin"}) == 0)
            m_otro.RemotoDevConectar(m_servidor.GetUrl(), m_szOtro, "", m_szClaveOtro, sitios, nullptr);
        qDeleteAll(sitios);
        const bool bDatos = pCaja->m_eTipoCaja == VCMapCaja::CajaDatos;
        const VCFilaLlamada bloquear {"Bloquear", 'D', bDatos ? 5 : 7, 0}, guardar {"Guardar", 'D', bDatos ? 9 : 10, 0};
        VCLlamadaRemota bloqueo(bloquear, m_servidor.GetUrl(), m_szClaveOtro), guardado(guardar, m_servidor.GetUrl(), m_szClaveOtro);
        bloqueo.Param(QString("Taller")).Param(pCaja->m_szID).Param(pCaja->m_nHistoria, 10);
        guardado.Param(QString("Taller")).Param(pCaja->m_szID).Param(true);
        const auto leeActual = [](VCKrtlBlockingSocket &socket) {
            char cActual = 0;
            socket.ReadResponse(&cActual, 1, 60);
        };
        const auto leeBuild = [](VCKrtlBlockingSocket &socket) {
            unsigned int nBuild = 0;
            QDateTime dtBuild;
            socket.ReadResponse(nBuild);
            socket.ReadResponse(dtBuild);
        };
        return bloqueo.Ejecuta({}, leeActual) && (baImagenComprimida.isEmpty()
            || guardado.Ejecuta([&](VCKrtlBlockingSocket &socket) { socket.AddToEnvio(baImagenComprimida); }, leeBuild));
    }

private:
    static bool Taller(QStringList const &argumentos) { return QProcess::execute(qEnvironmentVariable("BIN") + "/taller", argumentos) == 0; }

    QTemporaryDir m_casa;                                // must outlive m_pEntorno, which saves its settings there
    VCGestorEnganchesClient m_otro;
    QString m_szClaveOtro;

public:
    ServidorPrueba m_servidor;
    std::unique_ptr<VCEntorno> m_pEntorno;
};
