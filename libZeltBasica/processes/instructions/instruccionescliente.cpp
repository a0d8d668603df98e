// Instructions that need a client program: input from the user, the beep, the end of the application.
#include "catalogue/data/variable.h"
#include "editormomento.h"
#include "editornumero.h"
#include "model/vccontenedormapobjetos.h"
#include "model/vcgestormensajes.h"
#include "pideconeditor.h"
#include "tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include "processes/vcrunvariables.h"
#include <QApplication>
#include <QFileDialog>
#include <QInputDialog>
#include <QMessageBox>

// --- A value -----------------------------------------------------------------------------------------------------------

static bool PideNumero(VCMapObjeto const *pVariable, QString const &szTitulo, QString const &szDescripcion, VCDato &dato)
{
    constexpr double dLimite = 9223372036854775808.0;
    double dMinimo = -dLimite;
    int nDecimales = 6;
    if (pVariable && GetTipoVariable(pVariable) == EMITipoVariable::Numerico) {
        nDecimales = GetDecimalesVariable(pVariable);
        if (!GetSignoVariable(pVariable))
            dMinimo = 0;
    }
    VEditorReal editor;
    editor.setDecimals(nDecimales);
    editor.setRange(dMinimo, dLimite);
    editor.setValue(dato.GetValor().toDouble());
    if (!PideConEditor(QApplication::activeWindow(), szTitulo, szDescripcion, &editor))
        return false;
    dato = VCDato(VCDecimal(QByteArray::number(editor.value(), 'f', nDecimales).constData()));
    return true;
}

static bool PideTexto(QString const &szTitulo, QString const &szDescripcion, VCDato &dato)
{
    bool bAceptado = false;
    const QString szTexto = QInputDialog::getText(QApplication::activeWindow(), szTitulo, szDescripcion, QLineEdit::Normal, dato.GetTexto(), &bAceptado);
    if (bAceptado)
        dato = VCDato(szTexto);
    return bAceptado;
}

static void EjecutaPedirDato(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCIdentificadorPrimario const &id = GetIdInstruccion(pInstr, 2);
    const std::shared_ptr<VCRunVariables> pVariables = proceso.m_pRunVariables;
    VCDato const *pActual = pVariables ? pVariables->GetDato(id) : nullptr;
    if (!pActual)
        return;
    const QString szDescripcion = CalculaMensaje(proceso, pInstr, 1);
    const QString szTitulo = CalculaTextoOpcional(proceso, pInstr, 4, VCProcesador::tr("Introducir dato"));
    VCDato dato(*pActual);
    bool bAceptado = false;
    {
        const auto cursor = proceso.CursorNormal();
        switch (GetEleccionInstruccion(pInstr, 3)) {
        case VCDato::eNumero:
            bAceptado = PideNumero(pVariables->m_pContenedor->GetObjeto(EMITipoMapObjeto::Variable, id), szTitulo, szDescripcion, dato);
            break;
        case VCDato::eTexto:
            bAceptado = PideTexto(szTitulo, szDescripcion, dato);
            break;
        case VCDato::eFecha: {
            const QDate fecha = dato.GetFecha();
            VEditorMomento<QDateEdit> editor(fecha.isValid() ? fecha : QDate::currentDate());
            if ((bAceptado = PideConEditor(QApplication::activeWindow(), szTitulo, szDescripcion, &editor)))
                dato = VCDato(editor.date());
            break;
        }
        case VCDato::eHora: {
            const QTime hora = dato.GetHora();
            VEditorMomento<QTimeEdit> editor(hora.isNull() ? QTime::currentTime() : hora);
            if ((bAceptado = PideConEditor(QApplication::activeWindow(), szTitulo, szDescripcion, &editor)))
                dato = VCDato(editor.time());
            break;
        }
        default:
            break;
        }
    }
    if (bAceptado)
        pVariables->SetDato(id, dato);
    GuardaRetorno(proceso, pInstr, 5, bAceptado);
}

// --- Files and folders -------------------------------------------------------------------------------------------------

static void GuardaSenda(VCProcesador &proceso, VCMapObjeto const *pInstr, QString const &szSenda)
{
    if (!szSenda.isEmpty())
        GuardaRetorno(proceso, pInstr, 1, szSenda);
    GuardaRetorno(proceso, pInstr, 2, !szSenda.isEmpty());
}

static void EjecutaVentanaSeleccionFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szInicial = CalculaTextoOpcional(proceso, pInstr, 4);
    const QString szFiltro = CalculaTextoOpcional(proceso, pInstr, 3);
    const auto cursor = proceso.CursorNormal();
    GuardaSenda(proceso, pInstr, QFileDialog::getOpenFileName(QApplication::activeWindow(), VCProcesador::tr("Seleccionar fichero"), szInicial, szFiltro));
}

static void EjecutaVentanaSeleccionDirectorio(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szInicial = CalculaTextoOpcional(proceso, pInstr, 3);
    const auto cursor = proceso.CursorNormal();
    GuardaSenda(proceso, pInstr, QFileDialog::getExistingDirectory(QApplication::activeWindow(), VCProcesador::tr("Seleccionar directorio"), szInicial));
}

// --- Others ------------------------------------------------------------------------------------------------------------

static void EjecutaPregunta(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szTexto = CalculaMensaje(proceso, pInstr, 1);
    const QString szTitulo = CalculaTextoOpcional(proceso, pInstr, 3, GetGestorMensajes()->GetTitulo());
    QWidget *pParent = proceso.GetProcesadorPrincipal()->m_pParentWidget;
    if (!pParent || !pParent->isVisible())
        pParent = QApplication::activeWindow();
    const auto cursor = proceso.CursorNormal();
    GuardaRetorno(proceso, pInstr, 2, QMessageBox::question(pParent, szTitulo, szTexto, QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes);
}

static void EjecutaEmitirSonido(VCProcesador &, VCMapObjeto const *)
{
    if (qobject_cast<QApplication *>(QCoreApplication::instance()))
        QApplication::beep();
}

static void EjecutaAplicacionSalir(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const VCDato codigo = proceso.CalculaParametroInstruccion(pInstr, 1);
    QCoreApplication::exit(codigo.GetValor().toInt32());
    VCProcesador *pPrincipal = proceso.GetProcesadorPrincipal();
    pPrincipal->m_bRetorno = false;
    pPrincipal->m_datoRetorno = codigo;
    pPrincipal->m_bFinalizar = true;
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesCliente[] = {
    {EMIComandoInstruccion::PedirDato, EjecutaPedirDato},
    {EMIComandoInstruccion::VentanaSeleccionFichero, EjecutaVentanaSeleccionFichero},
    {EMIComandoInstruccion::VentanaSeleccionDirectorio, EjecutaVentanaSeleccionDirectorio},
    {EMIComandoInstruccion::EmitirSonido, EjecutaEmitirSonido},
    {EMIComandoInstruccion::Pregunta, EjecutaPregunta},
    {EMIComandoInstruccion::AplicacionSalir, EjecutaAplicacionSalir},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesCliente(aInstruccionesCliente);
