#pragma once
#include "vckorlanrootclientobjectforscript.h"

class VCPVControl;

// The object theRoot for scripts that run inside a control that shows data. Once the
// control is deleted, these functions do nothing.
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
    void LoadAuxModel(QString const &szNameModel);        // this and the next one: only for QML forms and lists
    QObject *GetAuxModelFromArray(QString const &szNameModel, int nIndex);

private:
    VCPVControl *Control() const;
};
