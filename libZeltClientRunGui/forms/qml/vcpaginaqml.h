#pragma once
#include "vcquickwidget.h"
#include <QPointer>
#include <memory>

class VCMapObjeto;
class VCProcesador;
class VCPVControl;
class VQmlListModel;
enum class EMIResizeModeQML : qint8;

// The common part of QML forms and lists: the QML page of the control's object, the objects that the page can use, and the
// transaction. The control must delete this object before the processor.
class VCPaginaQML : public QObject
{
    Q_OBJECT
public:
    explicit VCPaginaQML(VCPVControl *pControl);
    ~VCPaginaQML() override;

    VCQuickWidget *GetWidget() const { return m_pWidget; }
    void Prepara();                                       // call it when the control has its processor
    void Publica(QString const &szNombre, QObject *pObjeto);             // makes pObjeto available to the page; updates its bindings
    Qt::Alignment Carga(QString const &szFichero, EMIResizeModeQML eModo);               // returns the widget's alignment

    // --- Auxiliary models: lists that processes fill ---
    QList<VCMapObjeto const *> GetAuxModels() const;      // those with a process and a table; the last one of each name
    VQmlListModel *CreaAuxModel(VCMapObjeto const *pAuxModel);           // returns an empty model, child of this object
    static VCMapObjeto const *GetCargador(VQmlListModel const *pModelo);
    void CargaAuxModel(VQmlListModel *pModelo, VCProcesador *pOrigen);   // runs the process on pOrigen; takes ownership
    void Repinta();                                       // repaints the page after changes of records

    // --- Transaction of the control. The page can't end it if the control has only joined it ---
    bool BeginTrans(QString const &szTitulo);             // false: failed, or one is already open
    bool ExistTrans();
    bool CommitTrans();                                   // this and the next: false also if there is none
    bool RollbackTrans();
    void SigueTransaccion();                              // passes the control's transaction to processor and models
    void Atiende(VQmlListModel *pModelo);                 // the model uses the control's transaction, too

signals:
    void tecleado();                                      // the user has changed a field of the page
    void transaccionTerminada();                          // ended by the page, or rolled back by the server

private slots:
    void onCampoCambiado();

private:
    void onStatusChanged(QQuickWidget::Status eEstado);
    void EscuchaAlFoco();
    void onDeshecha();

    VCPVControl *const m_pControl;
    VCQuickWidget *const m_pWidget;                       // owned
    QPointer<VCProcesador> m_pProcesador;                 // the control's; null before Prepara()
    unsigned int m_nTransaccionInicial = 0;               // transaction that the processor had before Prepara()
    std::unique_ptr<QObject> m_pRaiz;
};
