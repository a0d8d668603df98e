#pragma once
#include "vcquickwidget.h"
#include <QPointer>
#include <memory>

class VCMapObjeto;
class VCProcesador;
class VCPVControl;
class VQmlListModel;
enum class EMIResizeModeQML : qint8;

// What QML forms and lists share: the page of the control's object, the objects that it sees, and its transaction. Its control
// deletes it before the processor.
class VCPaginaQML : public QObject
{
    Q_OBJECT
public:
    explicit VCPaginaQML(VCPVControl *pControl);
    ~VCPaginaQML() override;

    VCQuickWidget *GetWidget() const { return m_pWidget; }
    void Prepara();                                       // once the control has its processor
    void Publica(QString const &szNombre, QObject *pObjeto);             // again: what the page has taken from it is computed anew
    Qt::Alignment Carga(QString const &szFichero, EMIResizeModeQML eModo);               // how the widget is to be placed

    // --- Auxiliary models: lists that processes fill ---
    QList<VCMapObjeto const *> GetAuxModels() const;      // those with a process; of two with the same name the later one
    VQmlListModel *CreaAuxModel(VCMapObjeto const *pAuxModel);           // empty; a child of this
    static VCMapObjeto const *GetCargador(VQmlListModel const *pModelo);
    void CargaAuxModel(VQmlListModel *pModelo, VCProcesador *pOrigen);   // takes the processor, over which the process runs
    void Repinta();                                       // their records have changed

    // --- The transaction is the control's: one that it has only joined is not the page's to end ---
    bool BeginTrans(QString const &szTitulo);             // false: one is open already
    bool ExistTrans();
    bool CommitTrans();                                   // these two false: there is none
    bool RollbackTrans();
    void SigueTransaccion();                              // the processor gets the number that the control has now
    void Atiende(VQmlListModel *pModelo);                 // its records work in it, too

signals:
    void tecleado();                                      // by the user, into one of its fields
    void transaccionTerminada();                          // by the page, or undone by the server

private slots:
    void onCampoCambiado();

private:
    void onStatusChanged(QQuickWidget::Status eEstado);
    void EscuchaAlFoco();
    void onDeshecha();

    VCPVControl *const m_pControl;
    VCQuickWidget *const m_pWidget;                       // owned
    QPointer<VCProcesador> m_pProcesador;                 // the control's; null until Prepara
    unsigned int m_nTransaccionInicial = 0;               // that it came with
    std::unique_ptr<QObject> m_pRaiz;
};
