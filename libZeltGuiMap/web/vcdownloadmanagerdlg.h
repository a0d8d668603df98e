#pragma once
#include <QAbstractListModel>
#include <QDialog>

class QLabel;
class QPushButton;
class QWebEngineDownloadItem;
class VCDownloadWidget;
class VCTableView;
class VCWebAutoSaver;

// A row for each download. The view owns the widgets of the downloads.
class VCDownloadModel : public QAbstractListModel
{
    Q_OBJECT
public:
    using QAbstractListModel::QAbstractListModel;

    QList<VCDownloadWidget *> const &GetDescargas() const { return m_aDescargas; }
    QModelIndex Add(VCDownloadWidget *pDescarga);

    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : m_aDescargas.size(); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    // Removes only downloads that are completed or stopped.
    bool removeRows(int nFila, int nCuantas, QModelIndex const &parent = QModelIndex()) override;

private:
    QList<VCDownloadWidget *> m_aDescargas;
};

// The downloads of all web views, and the completed ones of earlier runs.
class VCDownloadManagerDlg : public QDialog
{
    Q_OBJECT
    Q_PROPERTY(RemovePolicy removePolicy READ removePolicy WRITE setRemovePolicy)
public:
    enum RemovePolicy { Never, Exit, SuccessFullDownload };
    Q_ENUM(RemovePolicy)

    explicit VCDownloadManagerDlg(QWidget *pParent = nullptr);
    ~VCDownloadManagerDlg() override;

    void Muestra();
    QList<VCDownloadWidget *> const &GetDescargas() const { return m_pModel->GetDescargas(); }
    int activeDownloads() const;                             // number of downloads that can still be stopped
    RemovePolicy removePolicy() const { return m_eRemovePolicy; }
    void setRemovePolicy(RemovePolicy ePolicy);

public slots:
    void download(QWebEngineDownloadItem *pItem);
    void cleanup();
    void save() const;

private:
    void CreaWidgets();
    void load();
    void addItem(VCDownloadWidget *pDescarga);
    void updateRow(VCDownloadWidget *pDescarga);
    void updateItemCount();

    VCWebAutoSaver *m_pAutoSaver;
    VCDownloadModel *m_pModel;
    RemovePolicy m_eRemovePolicy = Never;
    VCTableView *m_pView = nullptr;
    QPushButton *m_pLimpiar = nullptr;
    QLabel *m_pCuenta = nullptr;
};
