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

// A panel that follows a running process, line by line, with its variables. Its owner drives it.
class VCDebugProcesosView : public QMainWindow
{
    Q_OBJECT
public:
    explicit VCDebugProcesosView(QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

public slots:
    void onSetCurrentProcesador(VCProcesador *pProcesador, VCMapObjeto const *pMapContenedorInstrucciones);
    void onSetCurrentInstruccion(VCMapObjeto const *pMOInstruccion);         // stays a second on a break point
    void onClearCurrentProceso();

private:
    VCDebugVariablesModel *AddDockVariables(QString const &szTitulo, char const *pszNombre);

    QLabel *m_pTitulo;                                   // children
    VCInstruccionesTreeView *m_pTreeView;
    VCMapInstruccionesModel *m_pModel;
    VCDebugVariablesModel *m_pLocales;
    VCDebugVariablesModel *m_pGlobales;
    std::shared_ptr<VCRunVariables> m_pVariables;        // those shown: the process may end before the panel is told
};
