#pragma once
#include <QDialog>
#include <QMutex>
#include <QPointer>

class VCIdentificadorPrimario;
class VCMapObjeto;
class VCPVControl;
class VCPVCDlg;

// Registry of the existing dialogs with a control. Refreshes all of them.
class VCGestorPVCDlg
{
public:
    virtual ~VCGestorPVCDlg() = default;

    void Add(VCPVCDlg *pDialogo);
    void Remove(VCPVCDlg *pDialogo);
    void RefrescarAll();
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &id);

private:
    template <typename Visita> void Recorre(Visita visita);

    QMutex m_mutex;
    QList<VCPVCDlg *> m_dialogos;                         // guarded by the mutex; not owned
};
VCGestorPVCDlg *GetGestorPVCDlg();

// Base of the dialogs that contain one control, which the derived class creates.
class VCPVCDlg : public QDialog
{
    Q_OBJECT
public:
    explicit VCPVCDlg(QWidget *pParent = nullptr);
    ~VCPVCDlg() override;

    VCPVControl *GetPVC() const { return m_pPVC; }
    // Sets title bar and window buttons as pObjeto defines them. Null: the control's object.
    void SetStyleHints(VCMapObjeto const *pObjeto);

protected:
    void PonMarco(VCMapObjeto const *pObjeto);            // sets title, icon, title bar and window buttons

    VCPVControl *m_pPVC = nullptr;                        // a child of the dialog
};
