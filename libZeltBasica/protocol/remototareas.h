#pragma once

class QString;
class VTarea;

// The scheduled tasks of a server. key: of an administration session. code: as in remotoadmin.h.
bool RemotoAdminAddTarea(QString const &url, QString const &key, VTarea &task, unsigned short *code);          // sets the task's id
bool RemotoAdminDelTarea(QString const &url, QString const &key, QString const &taskKey, unsigned short *code);
bool RemotoAdminModTarea(QString const &url, QString const &key, VTarea const &task, unsigned short *code);
bool RemotoAdminGetTarea(QString const &url, QString const &key, QString const &taskKey, VTarea &task, unsigned short *code);
