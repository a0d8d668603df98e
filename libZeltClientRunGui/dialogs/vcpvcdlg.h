#pragma once
#include <QDialog>
#include <QMutex>
#include <QPointer>

class VCIdentificadorPrimario;
class VCMapObjeto;
class VCPVControl;
class VCPVCDlg;

// The open dialogs with a control, so that a program can refresh them all.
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

// A dialog around one control, which the deriving class makes.
class VCPVCDlg : public QDialog
{
    Q_OBJECT
public:
    explicit VCPVCDlg(QWidget *pParent = nullptr);
    ~VCPVCDlg() override;

    VCPVControl *GetPVC() const { return m_pPVC; }
    void SetStyleHints(VCMapObjeto const *pObjeto);       // title bar and buttons as it has them; null: the control's object

protected:
    void PonMarco(VCMapObjeto const *pObjeto);            // the same, with its name and the icon of its kind

    VCPVControl *m_pPVC = nullptr;                        // a child of the dialog
};
