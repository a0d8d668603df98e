#pragma once
#include "boxes/vcmapcaja.h"
#include "controls/vcpvcontrollista.h"
#include "libZeltBasica/processes/procesotexto.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "model/vcmapobjdetabla.h"
#include "records/vctabladir.h"
#include "processes/vcrunvariables.h"
#include "road/clienteabierto.h"
#include "catalogue/forms/control.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/proceso.h"
#include <QContextMenuEvent>

inline VCIdentificadorTotal IdTotal(VCMapObjeto const *pObjeto) { return {pObjeto->GetTipo(), pObjeto->GetFullID()}; }

// The client, with functions for tests of lists.
class ListasPrueba : public ClienteAbierto
{
public:
    // Returns an object of the application and allows the test to change it.
    static VCMapObjeto *Objeto(EMITipoMapObjeto eTipo, char const *pszID)
    {
        VCMapObjeto *pObjeto = TallerPrueba::Objeto(eTipo, pszID);
        if (!pObjeto)
            qFatal("no object %s", pszID);
        pObjeto->GetCaja()->m_bBloqueada = true;
        return pObjeto;
    }
    // Opens a list of these records as a view of the window. Null if that fails.
    VCPVControlLista *Abre(VCMapObjeto const *pObjeto, VCTabladir const &fichas) const
    {
        VCIdentificadorRef tabla;
        pObjeto->GetOrigen(tabla);
        auto *pLista = new VCProcesadorListaClient(m_pCliente->m_pRaiz, tabla);
        pLista->SetTabladir(new VCTabladir(fichas));
        pLista->InitObjetoMain(pObjeto);
        // Opens the view from an event, as commands do. Otherwise a nested event loop would already delete
        // objects for which deleteLater() was called.
        bool bAbierta = false;
        QMetaObject::invokeMethod(Ventana(), [&] { bAbierta = Ventana()->addNewViewPVC(pLista, nullptr); }, Qt::QueuedConnection);
        QCoreApplication::sendPostedEvents(Ventana(), QEvent::MetaCall);
        if (!bAbierta)
            return nullptr;
        QApplication::setActiveWindow(Ventana());
        QCoreApplication::processEvents();
        return Lista();
    }
    VCPVControlLista *Abre(VCMapObjeto const *pObjeto, unsigned int nCuantas) const
    {
        VCTabladir fichas;
        fichas.Add(1, nCuantas);
        return Abre(pObjeto, fichas);
    }
    VCPVControlLista *Lista() const { return qobject_cast<VCPVControlLista *>(Control()); }
    void CierraVistas() const
    {
        Ventana()->closeAllViews();
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        QApplication::setActiveWindow(Ventana());
    }

    // Makes the button "Imprimir" of the order form run this process with the order. Returns the process.
    static VCMapObjeto *ImprimirEjecuta(QByteArray const &baProceso)
    {
        VCMapObjeto *pFormulario = Objeto(EMITipoMapObjeto::Formulario, "F_ORDEN");
        auto *pProceso = static_cast<VCMapObjDeTabla *>(pFormulario->GetCaja()->NewObjeto(EMITipoMapObjeto::Proceso));
        pProceso->SetTablaAsociada(Objeto(EMITipoMapObjeto::Tabla, "ORDENES")->GetFullID());
        pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
        EscribeProceso(pProceso, baProceso);
        for (VCMapObjeto *pControl : *pFormulario->GetSublista(EMITipoMapObjeto::Control)) {
            if (pControl->GetNombre() == QLatin1String("&Imprimir")) {
                SetComandoControl(pControl, EMIComandosControl::EjecutarProceso);
                SetIdObjetoComandoControl(pControl, IdTotal(pProceso));
            }
        }
        return pProceso;
    }

    // Sends the key to the widget with the focus.
    static void Tecla(Qt::Key eTecla, Qt::KeyboardModifiers modificadores = {})
    {
        if (!QApplication::activeWindow())                // without a window manager, no window is active after a dialog
            QApplication::setActiveWindow(GetMainWindow());
        QTest::keyClick(QApplication::focusWidget(), eTecla, modificadores);
        QCoreApplication::processEvents();
    }
    // Simulates drag and drop. True: the widget accepted the data.
    static bool Suelta(QMimeData const *pDatos, QWidget *pEn, QPoint const &punto)
    {
        QDragEnterEvent entra(punto, Qt::CopyAction, pDatos, Qt::LeftButton, {});
        QCoreApplication::sendEvent(pEn, &entra);
        QDropEvent suelta(punto, Qt::CopyAction, pDatos, Qt::LeftButton, {});
        return entra.isAccepted() && QCoreApplication::sendEvent(pEn, &suelta) && suelta.isAccepted();
    }
    // Opens the context menu with the menu key, moves down to the entry and presses
    // Return. False: the menu has no such entry.
    bool EligeConTeclado(QString const &szEntrada) const
    {
        bool bElegida = false;
        QObject mientras;
        QTimer::singleShot(0, &mientras, [&] {
            auto *pMenu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
            for (int i = 0; pMenu && i < pMenu->actions().size() && !bElegida; i++) {
                QTest::keyClick(pMenu, Qt::Key_Down);
                bElegida = pMenu->activeAction() && pMenu->activeAction()->text().remove('&') == szEntrada;
            }
            if (pMenu)
                QTest::keyClick(pMenu, bElegida ? Qt::Key_Return : Qt::Key_Escape);
        });
        QApplication::setActiveWindow(Ventana());
        QContextMenuEvent tecla(QContextMenuEvent::Keyboard, QPoint(5, 5));
        QCoreApplication::sendEvent(QApplication::focusWidget(), &tecla);
        QCoreApplication::processEvents();
        QApplication::setActiveWindow(Ventana());
        return bElegida;
    }

    // Adds an event handler to the object that counts its runs in a variable. baAdemas: further instructions of the
    // handler. Destroying the returned guard removes the handler and the variable.
    static auto Cuenta(VCMapObjeto *pObjeto, EMISignalEventoConnect eSignal, QByteArray const &baVariable, QByteArray const &baAdemas = {})
    {
        VCMapObjeto *pVariable = CreaVariable(pObjeto, baVariable, EMITipoVariable::Numerico);
        VCMapObjeto *pSlot = pObjeto->NewObjeto(EMITipoMapObjeto::EventoSlot), *pConexion = pObjeto->NewObjeto(EMITipoMapObjeto::EventoConnect);
        EscribeProceso(pSlot, "SetVariableLocal | " + baVariable + " | " + baVariable + " + 1\n" + baAdemas);
        pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(eSignal));
        pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, pSlot->GetIdentificador());
        return qScopeGuard([=] {
            for (VCMapObjeto *p : {pConexion, pSlot, pVariable})
                pObjeto->DeleteObjeto(p);
        });
    }
    static int Veces(VCPVControl *pControl, char const *pszVariable)
    {
        return pControl->GetProcesadorInterno()->m_pRunVariables->GetDato(VCIdentificadorPrimario(pszVariable))->GetValor().toInt32();
    }
};
