#pragma once
#include "vckorlanrootclientobjectforscript.h"

class VCPVControl;

// theRoot of what runs inside a control that shows data. Once the control is gone these do nothing.
class VCKorlanRootPVCObjectForScript : public VCKorlanRootClientObjectForScript
{
    Q_OBJECT
public:
    using VCKorlanRootClientObjectForScript::VCKorlanRootClientObjectForScript;

public slots:
    int viewType() const;                                 // -1 without a control
    void accept();
    void acceptNoClose();
    void cancel();
    void LoadAuxModel(QString const &szNameModel);        // these two: of QML forms and lists
    QObject *GetAuxModelFromArray(QString const &szNameModel, int nIndex);

private:
    VCPVControl *Control() const;
};
