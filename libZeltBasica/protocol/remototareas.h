#pragma once

class QString;
class VTarea;

// The server's tasks. key is that of an administration session; code as with the other administration calls.
bool RemotoAdminAddTarea(QString const &url, QString const &key, VTarea &task, unsigned short *code);          // gives it its id
bool RemotoAdminDelTarea(QString const &url, QString const &key, QString const &taskKey, unsigned short *code);
bool RemotoAdminModTarea(QString const &url, QString const &key, VTarea const &task, unsigned short *code);
bool RemotoAdminGetTarea(QString const &url, QString const &key, QString const &taskKey, VTarea &task, unsigned short *code);
