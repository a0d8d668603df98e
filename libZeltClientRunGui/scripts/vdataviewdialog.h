#pragma once
#include "script/vobjectinstance.h"
#include <QPointer>

// Shows a form or a list as a dialog, over a copy of a script's record or list, which gets what the user accepts.
class VDataViewDialog : public VObjectInstance
{
    Q_OBJECT
public:
    explicit VDataViewDialog(VCKorlanRootObjectForScript *pRaiz, QObject *pParent = nullptr);
    ~VDataViewDialog() override;

public slots:
    void setDataView(int nTypeObj, QString const &szIdRefObj);
    bool setRegister(VRegister *pVRegister);              // false: not what the object shows
    bool setRegisterList(VCKorlanRegisterListObjectForScript *pVRegisterList);
    bool exec();                                          // true: accepted

private:
    void Desenlaza();
    void DevuelveDatos();

    QPointer<VRegister> m_pRegister;                      // at most one of the two
    QPointer<VCKorlanRegisterListObjectForScript> m_pRegisterList;
};
