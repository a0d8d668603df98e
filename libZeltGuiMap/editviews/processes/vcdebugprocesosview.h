#pragma once
#include <QMainWindow>
#include <memory>

class QLabel;
class VCDebugVariablesModel;
class VCInstruccionesTreeView;
class VCMapInstruccionesModel;
class VCMapObjeto;
class VCProcesador;
class VCRunVariables;

// Shows the current line of a running process, and its variables. The owner calls the slots.
class VCDebugProcesosView : public QMainWindow
{
    Q_OBJECT
public:
    explicit VCDebugProcesosView(QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

public slots:
    void onSetCurrentProcesador(VCProcesador *pProcesador, VCMapObjeto const *pMapContenedorInstrucciones);
    void onSetCurrentInstruccion(VCMapObjeto const *pMOInstruccion);         // waits a second at a breakpoint
    void onClearCurrentProceso();

private:
    VCDebugVariablesModel *AddDockVariables(QString const &szTitulo, char const *pszNombre);

    QLabel *m_pTitulo;                                   // these five are children
    VCInstruccionesTreeView *m_pTreeView;
    VCMapInstruccionesModel *m_pModel;
    VCDebugVariablesModel *m_pLocales;
    VCDebugVariablesModel *m_pGlobales;
    std::shared_ptr<VCRunVariables> m_pVariables;        // keeps the variables alive if the process ends first
};
