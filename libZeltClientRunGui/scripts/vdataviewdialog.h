#pragma once
#include "script/vobjectinstance.h"
#include <QPointer>

// Shows a form or a list in a dialog, with a copy of a script's record or list. If the
// user accepts, the data are copied back.
class VDataViewDialog : public VObjectInstance
{
    Q_OBJECT
public:
    explicit VDataViewDialog(VCKorlanRootObjectForScript *pRaiz, QObject *pParent = nullptr);
    ~VDataViewDialog() override;

public slots:
    void setDataView(int nTypeObj, QString const &szIdRefObj);
    bool setRegister(VRegister *pVRegister);              // false: the object can't show such a record
    bool setRegisterList(VCKorlanRegisterListObjectForScript *pVRegisterList);
    bool exec();                                          // true: accepted

private:
    void Desenlaza();
    void DevuelveDatos();

    QPointer<VRegister> m_pRegister;                      // at most one of the two
    QPointer<VCKorlanRegisterListObjectForScript> m_pRegisterList;
};
