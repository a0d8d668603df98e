#pragma once
#include <QPointer>
#include <QScriptEngineDebugger>

class QDockWidget;
class QTreeWidget;
class QTreeWidgetItem;
class VCScriptEngineAgentProxy;

// Qt's script debugger in a modal window, with a dock of expressions that are evaluated at every stop. GUI thread only.
class VCScriptEngineDebugger : public QScriptEngineDebugger
{
    Q_OBJECT
public:
    explicit VCScriptEngineDebugger(QObject *pParent = nullptr);
    ~VCScriptEngineDebugger() override;

    void attachTo(QScriptEngine *pEngine);                // detaches from the previous engine
    void SetPathSettings(QString const &szPath);          // reads the expressions from the settings; the destructor saves them there
    bool EstaParado() const;

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

protected slots:
    void addExpresion();
    void eliminaExpresion();
    void onEvaluationSuspended();
    void onItemChangedViewExpresiones(QTreeWidgetItem *pItem, int nColumna);

private:
    void PonIconos();
    QDockWidget *CreaDockExpresiones();
    QTreeWidgetItem *AddFila(QString const &szExpresion);
    QString Evalua(QString const &szExpresion);
    void Suelta();

    QPointer<QScriptEngine> m_pEngine;
    VCScriptEngineAgentProxy *m_pProxy = nullptr;         // owned by the engine; valid while m_pEngine isn't null
    QTreeWidget *m_pViewExpresiones;
    QAction *m_pActEliminar;
    QString m_szPathSettings;
};
