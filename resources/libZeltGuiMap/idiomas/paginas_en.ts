<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Login2</name>
    <message>
        <source>No hay definido un usuario</source>
        <translation>There is no user</translation>
    </message>
    <message>
        <source>%1.
Revisa la configuración de %2
%3</source>
        <translation>%1.
Check the settings of %2
%3</translation>
    </message>
    <message>
        <source>Conexiones</source>
        <translation>Connections</translation>
    </message>
    <message>
        <source>No hay conexiones</source>
        <translation>There are no connections</translation>
    </message>
    <message>
        <source>Haz tab sobre el botón + de la barra superior</source>
        <translation>Tap the + button of the bar above</translation>
    </message>
    <message>
        <source>Conectando...</source>
        <translation>Connecting...</translation>
    </message>
    <message>
        <source>Nueva conexión</source>
        <translation>New connection</translation>
    </message>
    <message>
        <source>Editar conexión</source>
        <translation>Edit connection</translation>
    </message>
    <message>
        <source>Atrás</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Borrar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Servidor</source>
        <translation>Server</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
</context>
<context>
    <name>Instances2</name>
    <message>
        <source>Selecciona la aplicación...</source>
        <translation>Select the application...</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Quit</translation>
    </message>
</context>
</TS>
