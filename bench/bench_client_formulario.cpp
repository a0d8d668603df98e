// Compares a form with 100 bound controls with bare widgets, and measures a key press in one of them.
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "forms/vcpvcontrolformulario.h"
#include "medida.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcprocesadorfichaclient.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "records/vcclientficha.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/editors/vdateedit.h"
#include "shell/editors/vlineedit.h"
#include "shell/editors/vnumberspinbox.h"
#include <QApplication>
#include <QComboBox>
#include <QGridLayout>
#include <QKeyEvent>
#include <QLabel>
#include <QProcess>
#include <QTemporaryDir>

// Opens a form of 100 controls on a record of the sample application and compares the time with
// that of a window of plain widgets. Servidor prepares the data, starts the server process and
// connects to it; CreaFormulario and CreaWidgets then build the same mix of controls in ten
// columns. The form stays open for a second measurement, in which key presses change the field
// that the last 20 controls show. Everything needs the connection, so main gives up when Abre
// returns null.
static constexpr int nControles = 100, nDependientes = 20;

// Starts a server with the sample application. The programs haldur and taller must be in the folder of this one.
class Servidor
{
public:
    ~Servidor()
    {
        // The server must have ended before the members are destroyed, because the temporary
        // folders it works in are deleted with them.
        m_proceso.terminate();
        m_proceso.waitForFinished();
    }
    VCMainSucursalRunApp *Abre()
    {
        qputenv("HOME", m_casa.path().toLocal8Bit());
        VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
        const QString szProgramas = QCoreApplication::applicationDirPath() + '/';
        // The sample data must be complete before the server is started on its folder, so this
        // call waits for the program to end.
        if (QProcess::execute(szProgramas + "taller", {"data", m_datos.path()}) != 0)
            return nullptr;
        // With port 0 the system picks a free port. The server prints its address in the first
        // line of its output, which is read below.
        m_proceso.start(szProgramas + "haldur", {"run", m_datos.path(), "--port", "0"});
        m_proceso.waitForReadyRead(10000);
        // Puts the user ana in front of the host and the path TALLER behind the address, as the
        // connection call expects them in one URL.
        QString szUrl = QString::fromUtf8(m_proceso.readAllStandardOutput()).section('\n', 0, 0).replace("krtl://", "krtl://ana:@") + "/TALLER";
        QString szServidor, szUsuario, szClave, szCaja, szNombre;
        unsigned int nInstancia = 0;
        unsigned short nError = GetGestorEnganchesClient()->RemotoRunConectar(QUrl(szUrl), szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr);
        auto *pRaiz = new VCMainSucursalRunApp(nullptr);  // owned by the branch registry
        // Conectar uses the values that the call above has filled in, so it is skipped if that
        // call returned an error.
        if (nError || !pRaiz->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr))
            return nullptr;
        GetGestorSucursalesRun()->m_pRaiz = pRaiz;
        return pRaiz;
    }

private:
    QTemporaryDir m_datos, m_casa;
    QProcess m_proceso;
};

// Creates a form with text, number, date and combo box controls. The last controls show the field of the first one.
static VCMapObjeto *CreaFormulario(VCIdentificadorRef const &tabla)
{
    // The controls take these four kinds in turn by i % 4, so control 5 is a number and control 6
    // a date.
    static constexpr struct { EMITipoControl eTipo; char const *pszCampo; } aCampos[] = {
        {EMITipoControl::EdicionAlfabetica, "#NIF"}, {EMITipoControl::EdicionNumerica, "#LIMITE"},
        {EMITipoControl::EdicionFecha, "#FECHA_ALTA"}, {EMITipoControl::ComboBox, "#PROVINCIAS"}};
    VCMapCaja *pCaja = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, QStringLiteral("TALLER"), QStringLiteral("F_CLIENTE"))->GetCaja();
    pCaja->m_bBloqueada = true;
    VCMapObjeto *pFormulario = pCaja->NewObjeto(EMITipoMapObjeto::Formulario);
    static_cast<VCMapObjDeTabla *>(pFormulario)->SetTablaAsociada(tabla);
    SetTipoLayoutFormulario(pFormulario, EMITipoLayout::Grid);
    for (int i = 0; i < nControles; i++) {
        VCMapObjeto *pControl = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
        auto const &campo = aCampos[i % 4];
        const bool bDepende = i >= nControles - nDependientes;
        // Control 0 is the exception in the cycle: it edits #NAME, not #NIF. Controls 80 to 99 are
        // static texts with formulas on #NAME, so a change in control 0 makes all 20 of them be
        // computed again.
        SetTipoControl(pControl, bDepende ? EMITipoControl::TextoEstatico : i == 0 ? EMITipoControl::EdicionAlfabetica : campo.eTipo);
        SetContenidoControl(pControl, VCFormula(bDepende ? QStringLiteral("#NAME + \" %1\"").arg(i) : i == 0 ? QStringLiteral("#NAME") : campo.pszCampo));
        // Ten controls to a row, 110 apart across and 30 down: control 37 is placed at x = 10 + 7
        // * 110 = 780 and y = 10 + 3 * 30 = 100.
        SetRectControl(pControl, 10 + i % 10 * 110, 10 + i / 10 * 30, 100, 24);
    }
    return pFormulario;
}

static QWidget *CreaWidgets()
{
    auto *pVentana = new QWidget;
    auto *pLayout = new QGridLayout(pVentana);
    for (int i = 0; i < nControles; i++) {
        QWidget *pWidget;
        // Has to mirror the choice of kinds in CreaFormulario, or the comparison would be between
        // different windows. The last 20 are tested first, because i % 4 would give them an
        // editor.
        if (i >= nControles - nDependientes) {
            pWidget = new QLabel(QStringLiteral("GARCIA %1").arg(i));
        } else if (i % 4 == 0) {
            pWidget = new VLineEdit(QStringLiteral("GARCIA"));
        } else if (i % 4 == 1) {
            auto *pNumero = new VNumberSpinBox;
            // The range comes before the value, since a spin box cuts a value to its current
            // range.
            pNumero->setRange(-1e9, 1e9);
            pNumero->setValue(1200);
            pWidget = pNumero;
        } else if (i % 4 == 2) {
            pWidget = new VDateEdit(QDate(2024, 1, 15));
        } else {
            auto *pCombo = new QComboBox;
            for (char const *pszProvincia : {"Madrid", "Toledo", "Segovia", "Ávila", "Cuenca", "Soria", "Burgos", "León"})
                pCombo->addItem(QString::fromUtf8(pszProvincia));
            pWidget = pCombo;
        }
        // The layout makes the widget a child of pVentana, so deleting the window deletes all of
        // them.
        pLayout->addWidget(pWidget, i / 10, i % 10);
    }
    return pVentana;
}

static void Pinta(QWidget &ventana)
{
    ventana.show();
    // show() alone leaves the painting to the event loop. Painting at once and then handling the
    // pending events brings that work into the measured time.
    ventana.repaint();
    QCoreApplication::processEvents();
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    Servidor servidor;
    VCMainSucursalRunApp *pRaiz = servidor.Abre();
    if (!pRaiz) {
        std::fputs("the programs haldur and taller are needed beside this one\n", stderr);
        return 1;
    }
    const VCIdentificadorRef tabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, QStringLiteral("TALLERDAT"), QStringLiteral("CLIENTES"))->GetFullID();
    VCMapObjeto const *pObjeto = CreaFormulario(tabla);
    const auto abre = [&] {
        auto *pProcesador = new VCProcesadorFichaClient(pRaiz, tabla);
        pProcesador->InitObjetoMain(pObjeto);
        // The record is read before the form is attached to it, so the first painting already
        // shows its values.
        pProcesador->GetFicha()->Leer(1);
        auto pFormulario = std::make_unique<VCPVControlFormulario>();
        pFormulario->InitOrigenFicha(pProcesador);
        Pinta(*pFormulario);
        return pFormulario;
    };
    Muestra("a form of 100 bound controls, opened: bare widgets", MideRazon(abre, [] {
                const std::unique_ptr<QWidget> pVentana(CreaWidgets());
                Pinta(*pVentana);
            }, 21), 3);

    const auto pFormulario = abre();
    // Control 0 edits the field that the 20 static texts depend on.
    auto *pNombre = qobject_cast<QLineEdit *>(pFormulario->GetWidgetControl(0));
    QVector<double> milisegundos;
    for (int i = 0; i < 60; i++) {
        QElapsedTimer reloj;
        reloj.start();
        // Even rounds delete a character and odd ones type an a, so the text keeps its length over
        // the 60 keys and each key changes it.
        const bool bLetra = i % 2;
        QKeyEvent tecla(QEvent::KeyPress, bLetra ? Qt::Key_A : Qt::Key_Backspace, Qt::NoModifier, bLetra ? QStringLiteral("a") : QString());
        QCoreApplication::sendEvent(pNombre, &tecla);
        QCoreApplication::processEvents();                // paints
        milisegundos.append(double(reloj.nsecsElapsed()) / 1e6);
    }
    std::sort(milisegundos.begin(), milisegundos.end());
    // Shows the 95th percentile: 60 * 95 / 100 is index 57, the third slowest key, so two outliers
    // are left out.
    Muestra("a key in it, 20 controls depending on its field, until painted: ms", milisegundos[milisegundos.size() * 95 / 100], 16);
}
