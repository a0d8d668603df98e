<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Usuario inexistente</source>
        <translation>No such user</translation>
    </message>
    <message>
        <source>Usuario con enganches</source>
        <translation>The user has sessions</translation>
    </message>
    <message>
        <source>Error en la comunicación con el servidor</source>
        <translation>Error communicating with the server</translation>
    </message>
    <message>
        <source>Comando krtl desconocido</source>
        <translation>Unknown krtl command</translation>
    </message>
    <message>
        <source>Usuario/contraseña no válidos</source>
        <translation>Wrong user or password</translation>
    </message>
    <message>
        <source>Ya existe el fichero o directorio</source>
        <translation>The file or folder already exists</translation>
    </message>
    <message>
        <source>Fichero o directorio inexistente</source>
        <translation>No such file or folder</translation>
    </message>
    <message>
        <source>Error en enganche</source>
        <translation>Session error</translation>
    </message>
    <message>
        <source>Usuario no autorizado</source>
        <translation>The user is not authorised</translation>
    </message>
    <message>
        <source>El servidor no ha podido realizar la operación</source>
        <translation>The server could not carry out the operation</translation>
    </message>
    <message>
        <source>Error: el directorio tiene instancias de datos en ejecución</source>
        <translation>Error: data instances are running in the folder</translation>
    </message>
    <message>
        <source>Error: el fichero tiene instancias de datos en ejecución</source>
        <translation>Error: data instances are running on the file</translation>
    </message>
    <message>
        <source>Imposible abrir el fichero</source>
        <translation>The file can&apos;t be opened</translation>
    </message>
    <message>
        <source>No se puede leer el fichero</source>
        <translation>The file can&apos;t be read</translation>
    </message>
    <message>
        <source>Error %1</source>
        <translation>Error %1</translation>
    </message>
    <message>
        <source>Tarea inexistente</source>
        <translation>No such task</translation>
    </message>
    <message>
        <source>Función: %1. Error %2: %3</source>
        <translation>Operation: %1. Error %2: %3</translation>
    </message>
    <message>
        <source>¡Atención! El enganche con el servidor ya no es válido</source>
        <translation>The session with the server is no longer valid</translation>
    </message>
    <message>
        <source>%1. Función: %2. Error %3: %4</source>
        <translation>%1. Operation: %2. Error %3: %4</translation>
    </message>
</context>
<context>
    <name>VCKrtlBlockingSocket</name>
    <message>
        <source>Comando de Ejecución</source>
        <translation>Run command</translation>
    </message>
    <message>
        <source>Comando de Edición</source>
        <translation>Edit command</translation>
    </message>
    <message>
        <source>Comando de Administración</source>
        <translation>Administration command</translation>
    </message>
    <message>
        <source>Comando de Disco</source>
        <translation>Disk command</translation>
    </message>
    <message>
        <source>Comando de Sistema</source>
        <translation>System command</translation>
    </message>
    <message>
        <source>Conectar con servidor pendiente de conectar a instancia</source>
        <translation>Connect to the server, the instance later</translation>
    </message>
    <message>
        <source>Conectar con servidor e instancia de datos</source>
        <translation>Connect to the server and a data instance</translation>
    </message>
    <message>
        <source>Conectar con servidor e instancia de aplicación</source>
        <translation>Connect to the server and an application instance</translation>
    </message>
    <message>
        <source>Conectar con instancia de datos de un enganche previo sin instancia</source>
        <translation>Connect to a data instance in a session without one</translation>
    </message>
    <message>
        <source>Conectar con instancia de aplicación de un enganche previo sin instancia</source>
        <translation>Connect to an application instance in a session without one</translation>
    </message>
    <message>
        <source>Desconectar de instancia</source>
        <translation>Disconnect from the instance</translation>
    </message>
    <message>
        <source>Obtener lista de instancias de datos permitidas</source>
        <translation>List the permitted data instances</translation>
    </message>
    <message>
        <source>Obtener lista de instancias de aplicación permitidas</source>
        <translation>List the permitted application instances</translation>
    </message>
    <message>
        <source>Leer una ficha</source>
        <translation>Read a record</translation>
    </message>
    <message>
        <source>Leer múltiples fichas</source>
        <translation>Read several records</translation>
    </message>
    <message>
        <source>Bloquear una ficha</source>
        <translation>Lock a record</translation>
    </message>
    <message>
        <source>Bloquear y leer una ficha</source>
        <translation>Lock and read a record</translation>
    </message>
    <message>
        <source>Bloquear y leer múltiples fichas</source>
        <translation>Lock and read several records</translation>
    </message>
    <message>
        <source>Alta de ficha</source>
        <translation>New record</translation>
    </message>
    <message>
        <source>Baja de ficha</source>
        <translation>Delete record</translation>
    </message>
    <message>
        <source>Modificación de ficha bloqueada previamente</source>
        <translation>Save a locked record</translation>
    </message>
    <message>
        <source>Modificación de ficha sin bloquear previamente</source>
        <translation>Save a record that was not locked</translation>
    </message>
    <message>
        <source>Obtener objeto del contenedor</source>
        <translation>Get an object from the container</translation>
    </message>
    <message>
        <source>Buscar posición por índice</source>
        <translation>Find a position by index</translation>
    </message>
    <message>
        <source>Buscar ficha por índice</source>
        <translation>Find a record by index</translation>
    </message>
    <message>
        <source>Buscar múltiples fichas por índice</source>
        <translation>Find several records by index</translation>
    </message>
    <message>
        <source>Buscar y leer múltiples fichas</source>
        <translation>Find and read several records</translation>
    </message>
    <message>
        <source>Buscar entre límites</source>
        <translation>Search between limits</translation>
    </message>
    <message>
        <source>Buscar por palabras</source>
        <translation>Search by words</translation>
    </message>
    <message>
        <source>Buscar por trozos</source>
        <translation>Search by parts of words</translation>
    </message>
    <message>
        <source>Iniciar transacción</source>
        <translation>Begin a transaction</translation>
    </message>
    <message>
        <source>Finalizar transacción</source>
        <translation>End a transaction</translation>
    </message>
    <message>
        <source>Abortar transacción</source>
        <translation>Undo a transaction</translation>
    </message>
    <message>
        <source>Regenerar datos e índices de una tabla y su contenedor</source>
        <translation>Rebuild the data and indexes of a table and its container</translation>
    </message>
    <message>
        <source>Regenerar área de datos de una tabla</source>
        <translation>Rebuild the data of a table</translation>
    </message>
    <message>
        <source>Obsoleta1</source>
        <translation>Obsolete 1</translation>
    </message>
    <message>
        <source>Regenerar índices de una tabla</source>
        <translation>Rebuild the indexes of a table</translation>
    </message>
    <message>
        <source>Obsoleta2</source>
        <translation>Obsolete 2</translation>
    </message>
    <message>
        <source>Devolver información de la tabla</source>
        <translation>Get information about a table</translation>
    </message>
    <message>
        <source>Leer una variable global</source>
        <translation>Read a global variable</translation>
    </message>
    <message>
        <source>Establecer una variable global</source>
        <translation>Set a global variable</translation>
    </message>
    <message>
        <source>Obsoleta3</source>
        <translation>Obsolete 3</translation>
    </message>
    <message>
        <source>Controlar refresco del cliente</source>
        <translation>Refresh the client</translation>
    </message>
    <message>
        <source>Buscar entre límites en una tabla</source>
        <translation>Search a table between limits</translation>
    </message>
    <message>
        <source>Obtener múltiples objetos del contenedor</source>
        <translation>Get several objects from the container</translation>
    </message>
    <message>
        <source>Buscar tabla completa</source>
        <translation>Search a whole table</translation>
    </message>
    <message>
        <source>Buscar campos iguales</source>
        <translation>Search equal fields</translation>
    </message>
    <message>
        <source>Buscar campo entre límites</source>
        <translation>Search a field between limits</translation>
    </message>
    <message>
        <source>Buscar y bloquear ficha por índice</source>
        <translation>Find a record by index and lock it</translation>
    </message>
    <message>
        <source>Comprobar índice de clave única</source>
        <translation>Check an index of unique keys</translation>
    </message>
    <message>
        <source>Comprobar enganche activo</source>
        <translation>Check the session</translation>
    </message>
    <message>
        <source>Ejecutar función remota</source>
        <translation>Run a remote function</translation>
    </message>
    <message>
        <source>Ejecutar proceso sin origen en el servidor</source>
        <translation>Run a process without origin on the server</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen ficha en el servidor</source>
        <translation>Run a process of a record on the server</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen lista en el servidor</source>
        <translation>Run a process of a list on the server</translation>
    </message>
    <message>
        <source>Obtener información del usuario en curso</source>
        <translation>Get information about the current user</translation>
    </message>
    <message>
        <source>Regenerar índice complejo</source>
        <translation>Rebuild a complex index</translation>
    </message>
    <message>
        <source>Buscar ficha por índice complejo</source>
        <translation>Find a record by a complex index</translation>
    </message>
    <message>
        <source>Buscar y leer ficha por índice complejo</source>
        <translation>Find and read a record by a complex index</translation>
    </message>
    <message>
        <source>Buscar y bloquear ficha por índice complejo</source>
        <translation>Find and lock a record by a complex index</translation>
    </message>
    <message>
        <source>Buscar entre límites por índice compejo</source>
        <translation>Search between limits by a complex index</translation>
    </message>
    <message>
        <source>Buscar por palabras por índice complejo</source>
        <translation>Search by words by a complex index</translation>
    </message>
    <message>
        <source>Buscar por trozos por índice complejo</source>
        <translation>Search by parts of words by a complex index</translation>
    </message>
    <message>
        <source>Obtener número de operaciones de la transacción</source>
        <translation>Count the operations of the transaction</translation>
    </message>
    <message>
        <source>Ejecutar proceso sin origen en 4º plano en el servidor</source>
        <translation>Run a process without origin in the background of the server</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen ficha en 4º plano en el servidor</source>
        <translation>Run a process of a record in the background of the server</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen lista en 4º plano en el servidor</source>
        <translation>Run a process of a list in the background of the server</translation>
    </message>
    <message>
        <source>Ejecutar búsqueda en el servidor</source>
        <translation>Run a search on the server</translation>
    </message>
    <message>
        <source>Calcular fórmula por cada elemento de una lista</source>
        <translation>Calculate a formula for each element of a list</translation>
    </message>
    <message>
        <source>Procesar request http</source>
        <translation>Process an HTTP request</translation>
    </message>
    <message>
        <source>Conectar con servidor para desarrollar</source>
        <translation>Connect to the server for development</translation>
    </message>
    <message>
        <source>Validar el enganche para desarrollar</source>
        <translation>Check the development session</translation>
    </message>
    <message>
        <source>Crear solución</source>
        <translation>Create a solution</translation>
    </message>
    <message>
        <source>Cargar solución</source>
        <translation>Load a solution</translation>
    </message>
    <message>
        <source>Cargar soluciones</source>
        <translation>Load the solutions</translation>
    </message>
    <message>
        <source>Abrir y bloquear proyecto de datos</source>
        <translation>Open and lock a data project</translation>
    </message>
    <message>
        <source>Abrir proyecto de datos</source>
        <translation>Open a data project</translation>
    </message>
    <message>
        <source>Abrir y bloquear proyecto de aplicación</source>
        <translation>Open and lock an application project</translation>
    </message>
    <message>
        <source>Abrir proyecto de aplicación</source>
        <translation>Open an application project</translation>
    </message>
    <message>
        <source>Guardar proyecto de datos</source>
        <translation>Save a data project</translation>
    </message>
    <message>
        <source>Guardar proyecto de aplicación</source>
        <translation>Save an application project</translation>
    </message>
    <message>
        <source>Deshacer desprotección de proyecto</source>
        <translation>Undo the check-out of a project</translation>
    </message>
    <message>
        <source>Desconectar del servidor de deasarrollo</source>
        <translation>Disconnect from the development server</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>Delete a solution</translation>
    </message>
    <message>
        <source>Modificar solución</source>
        <translation>Change a solution</translation>
    </message>
    <message>
        <source>Importar solución (paso 1)</source>
        <translation>Import a solution (step 1)</translation>
    </message>
    <message>
        <source>Importar solución (paso 2)</source>
        <translation>Import a solution (step 2)</translation>
    </message>
    <message>
        <source>Eliminar proyecto</source>
        <translation>Delete a project</translation>
    </message>
    <message>
        <source>Adjuntar fichero a solución</source>
        <translation>Attach a file to a solution</translation>
    </message>
    <message>
        <source>Control de refresco del editor</source>
        <translation>Refresh the editor</translation>
    </message>
    <message>
        <source>Obtener fichero adjunto</source>
        <translation>Get an attached file</translation>
    </message>
    <message>
        <source>Conectar con servidor para importar solución compartida</source>
        <translation>Connect to the server to import a shared solution</translation>
    </message>
    <message>
        <source>Conectar con servidor para administrar</source>
        <translation>Connect to the server for administration</translation>
    </message>
    <message>
        <source>Validar enganche para administrar</source>
        <translation>Check the administration session</translation>
    </message>
    <message>
        <source>Obtener información del servidor</source>
        <translation>Get information about the server</translation>
    </message>
    <message>
        <source>Obtener usuarios</source>
        <translation>Get the users</translation>
    </message>
    <message>
        <source>Añadir usuario</source>
        <translation>Add a user</translation>
    </message>
    <message>
        <source>Obtener usuario</source>
        <translation>Get a user</translation>
    </message>
    <message>
        <source>Eliminar usuario</source>
        <translation>Delete a user</translation>
    </message>
    <message>
        <source>Modificar usuario</source>
        <translation>Change a user</translation>
    </message>
    <message>
        <source>Obsoleta4</source>
        <translation>Obsolete 4</translation>
    </message>
    <message>
        <source>Obtener grupos de usuarios</source>
        <translation>Get the groups of users</translation>
    </message>
    <message>
        <source>Añadir grupo de usuarios</source>
        <translation>Add a group of users</translation>
    </message>
    <message>
        <source>Obtener grupo de usuarios</source>
        <translation>Get a group of users</translation>
    </message>
    <message>
        <source>Eliminar grupo de usuarios</source>
        <translation>Delete a group of users</translation>
    </message>
    <message>
        <source>Modificar grupo de usuarios</source>
        <translation>Change a group of users</translation>
    </message>
    <message>
        <source>comAdminSubredDir</source>
        <translation>List the subnets</translation>
    </message>
    <message>
        <source>comAdminSubredAdd</source>
        <translation>Add a subnet</translation>
    </message>
    <message>
        <source>comAdminSubredGet</source>
        <translation>Get a subnet</translation>
    </message>
    <message>
        <source>comAdminSubredDel</source>
        <translation>Delete a subnet</translation>
    </message>
    <message>
        <source>comAdminSubredMod</source>
        <translation>Change a subnet</translation>
    </message>
    <message>
        <source>Obtener instancias</source>
        <translation>Get the instances</translation>
    </message>
    <message>
        <source>Añadir instancia de datos</source>
        <translation>Add a data instance</translation>
    </message>
    <message>
        <source>Obtener instancia de datos</source>
        <translation>Get a data instance</translation>
    </message>
    <message>
        <source>Eliminar instancia de datos</source>
        <translation>Delete a data instance</translation>
    </message>
    <message>
        <source>Modificar instancia de datos</source>
        <translation>Change a data instance</translation>
    </message>
    <message>
        <source>Añadir instancia de aplicación</source>
        <translation>Add an application instance</translation>
    </message>
    <message>
        <source>Obtener instancia de aplicación</source>
        <translation>Get an application instance</translation>
    </message>
    <message>
        <source>Eliminar instancia de aplicación</source>
        <translation>Delete an application instance</translation>
    </message>
    <message>
        <source>Modificar instancia de aplicación</source>
        <translation>Change an application instance</translation>
    </message>
    <message>
        <source>Obtener información de enganches</source>
        <translation>Get information about the sessions</translation>
    </message>
    <message>
        <source>Añadir carpeta compartida</source>
        <translation>Add a shared folder</translation>
    </message>
    <message>
        <source>Obtener carpeta compartida</source>
        <translation>Get a shared folder</translation>
    </message>
    <message>
        <source>Eliminar carpeta compartida</source>
        <translation>Delete a shared folder</translation>
    </message>
    <message>
        <source>Modificar carpeta compartida</source>
        <translation>Change a shared folder</translation>
    </message>
    <message>
        <source>Obtener información de registro de ficheros</source>
        <translation>Get information about the record of files</translation>
    </message>
    <message>
        <source>Obtener información de transacciones</source>
        <translation>Get information about the transactions</translation>
    </message>
    <message>
        <source>Obtener información completa de una transacción</source>
        <translation>Get all information about a transaction</translation>
    </message>
    <message>
        <source>Desconectar el enganche de administrador</source>
        <translation>End the administration session</translation>
    </message>
    <message>
        <source>Reiniciar instancia de datos</source>
        <translation>Restart a data instance</translation>
    </message>
    <message>
        <source>Reiniciar instancia de aplicación</source>
        <translation>Restart an application instance</translation>
    </message>
    <message>
        <source>Detener ejecución de instancia</source>
        <translation>Stop an instance</translation>
    </message>
    <message>
        <source>Reiniciar proyecto y sus instancias</source>
        <translation>Restart a project and its instances</translation>
    </message>
    <message>
        <source>Obtener información de mensajes del sistema</source>
        <translation>Get information about the messages of the system</translation>
    </message>
    <message>
        <source>Resolver herencia de instancia sin resolver</source>
        <translation>Resolve the inheritance of an instance</translation>
    </message>
    <message>
        <source>Reiniciar solución</source>
        <translation>Restart a solution</translation>
    </message>
    <message>
        <source>Instalar solución</source>
        <translation>Install a solution</translation>
    </message>
    <message>
        <source>Cambiar contraseña</source>
        <translation>Change the password</translation>
    </message>
    <message>
        <source>Comprobar si debe cambiar la contraseña</source>
        <translation>Check whether the password must be changed</translation>
    </message>
    <message>
        <source>Continuar ejecución de instancia</source>
        <translation>Continue an instance</translation>
    </message>
    <message>
        <source>Recibir mensajes del servidor</source>
        <translation>Receive the messages of the server</translation>
    </message>
    <message>
        <source>Comprobar permisos del usuario para la solución</source>
        <translation>Check the rights of the user over the solution</translation>
    </message>
    <message>
        <source>Obtener usuarios de un grupo</source>
        <translation>Get the users of a group</translation>
    </message>
    <message>
        <source>Obtener todos los usuarios</source>
        <translation>Get all users</translation>
    </message>
    <message>
        <source>Comprobar usuario y contraseña</source>
        <translation>Check user and password</translation>
    </message>
    <message>
        <source>Obtener todas las soluciones</source>
        <translation>Get all solutions</translation>
    </message>
    <message>
        <source>Obtener las tareas</source>
        <translation>Get the list of tasks</translation>
    </message>
    <message>
        <source>Añadir tareas</source>
        <translation>Add tasks</translation>
    </message>
    <message>
        <source>Obtener tareas</source>
        <translation>Get tasks</translation>
    </message>
    <message>
        <source>Eliminar tareas</source>
        <translation>Delete tasks</translation>
    </message>
    <message>
        <source>Modificar tareas</source>
        <translation>Change tasks</translation>
    </message>
    <message>
        <source>Obtener procesos asíncronos (en 4º plano)</source>
        <translation>Get the background processes</translation>
    </message>
    <message>
        <source>Obtener los procesos asíncronos (4º plano) del usuario</source>
        <translation>Get the background processes of the user</translation>
    </message>
    <message>
        <source>Conectar con servidor de disco</source>
        <translation>Connect to the disk server</translation>
    </message>
    <message>
        <source>Validar el enganche de disco</source>
        <translation>Check the disk session</translation>
    </message>
    <message>
        <source>Obtener carpetas compartidas</source>
        <translation>Get the shared folders</translation>
    </message>
    <message>
        <source>Obtener nombres de carpetas compartidas</source>
        <translation>Get the names of the shared folders</translation>
    </message>
    <message>
        <source>Obtener directorios de carpeta compartida</source>
        <translation>Get the folders of a shared folder</translation>
    </message>
    <message>
        <source>Leer fichero de carpeta compartida</source>
        <translation>Read a file of a shared folder</translation>
    </message>
    <message>
        <source>Escribir fichero de carpeta compartida</source>
        <translation>Write a file of a shared folder</translation>
    </message>
    <message>
        <source>Eliminar fichero de carpeta compartida</source>
        <translation>Delete a file of a shared folder</translation>
    </message>
    <message>
        <source>Eliminar múltiples ficheros de carpeta compartida</source>
        <translation>Delete several files of a shared folder</translation>
    </message>
    <message>
        <source>Renombrar fichero de carpeta compartida</source>
        <translation>Rename a file of a shared folder</translation>
    </message>
    <message>
        <source>Crear directorio de carpeta compartida</source>
        <translation>Create a folder in a shared folder</translation>
    </message>
    <message>
        <source>Eliminar directorio de carpeta compartida</source>
        <translation>Delete a folder of a shared folder</translation>
    </message>
    <message>
        <source>Renombrar directorio de carpeta compartida</source>
        <translation>Rename a folder of a shared folder</translation>
    </message>
    <message>
        <source>Desconectarde de carpeta compartida</source>
        <translation>Disconnect from a shared folder</translation>
    </message>
    <message>
        <source>Obtener atributos del fichero de carpeta compartida</source>
        <translation>Get the attributes of a file of a shared folder</translation>
    </message>
    <message>
        <source>MultiOn</source>
        <translation>MultiOn</translation>
    </message>
    <message>
        <source>MultiOff</source>
        <translation>MultiOff</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Error de socket en conexión TCP</source>
        <translation>Socket error in the TCP connection</translation>
    </message>
    <message>
        <source>Error en la finalización de comando</source>
        <translation>Error at the end of the command</translation>
    </message>
    <message>
        <source>Error en comando</source>
        <translation>Error in the command</translation>
    </message>
    <message>
        <source>Comando desconocido</source>
        <translation>Unknown command</translation>
    </message>
    <message>
        <source>Error en usuario y contraseña</source>
        <translation>Wrong user or password</translation>
    </message>
    <message>
        <source>Solución desconocida</source>
        <translation>Unknown solution</translation>
    </message>
    <message>
        <source>Proyecto desconocido</source>
        <translation>Unknown project</translation>
    </message>
    <message>
        <source>Ya existe el elemento</source>
        <translation>The element already exists</translation>
    </message>
    <message>
        <source>No existe el elemento</source>
        <translation>The element does not exist</translation>
    </message>
    <message>
        <source>El testigo del enganche es incorrecto</source>
        <translation>The key of the session is wrong</translation>
    </message>
    <message>
        <source>No está autorizado a realizar la operación, compruebe permisos</source>
        <translation>You are not authorised to do this; check the permissions</translation>
    </message>
    <message>
        <source>Error en la operación</source>
        <translation>Error in the operation</translation>
    </message>
    <message>
        <source>El proyecto está bloqueado previamente por otro usuario</source>
        <translation>Another user has locked the project</translation>
    </message>
    <message>
        <source>El proyecto no ha sido bloqueado</source>
        <translation>The project is not locked</translation>
    </message>
    <message>
        <source>Instancia desconocida</source>
        <translation>Unknown instance</translation>
    </message>
    <message>
        <source>Tabla desconocida</source>
        <translation>Unknown table</translation>
    </message>
    <message>
        <source>Índice desconocido</source>
        <translation>Unknown index</translation>
    </message>
    <message>
        <source>Campo desconocido</source>
        <translation>Unknown field</translation>
    </message>
    <message>
        <source>Transacción desconocida</source>
        <translation>Unknown transaction</translation>
    </message>
    <message>
        <source>La ficha está bloqueada previamente por otro usuario o proceso</source>
        <translation>Another user or process has locked the record</translation>
    </message>
    <message>
        <source>La ficha no puede eliminarse porque tiene registros plurales que deben eliminarse previamente</source>
        <translation>The record can&apos;t be deleted: its detail records must be deleted first</translation>
    </message>
    <message>
        <source>La ficha no existe en la base de datos, puede haber sido borrada</source>
        <translation>The record is not in the database; it may have been deleted</translation>
    </message>
    <message>
        <source>Otro usuario ha modificado el mismo campo previamente</source>
        <translation>Another user has changed the same field</translation>
    </message>
    <message>
        <source>Error de lectura de disco</source>
        <translation>Disk read error</translation>
    </message>
    <message>
        <source>Error de escritura de disco</source>
        <translation>Disk write error</translation>
    </message>
    <message>
        <source>No se ha retornado posición de la ficha</source>
        <translation>The position of the record was not returned</translation>
    </message>
    <message>
        <source>Instancia con enganches: cierre conexiones antes de realizar de nuevo la operación</source>
        <translation>The instance has sessions: close the connections before trying again</translation>
    </message>
    <message>
        <source>Instancia bloqueada previamente</source>
        <translation>The instance is already locked</translation>
    </message>
    <message>
        <source>No se puede eliminar el usuario ya que tiene enganches</source>
        <translation>The user can&apos;t be deleted: there are open sessions</translation>
    </message>
    <message>
        <source>Se ha deshecho la transacción por encontrar una ficha bloqueada previamente</source>
        <translation>The transaction has been undone because a record was locked</translation>
    </message>
    <message>
        <source>No se ha podido conectar con el servidor</source>
        <translation>The server could not be reached</translation>
    </message>
    <message>
        <source>El código de la ficha ya existe en la tabla</source>
        <translation>The code of the record already exists in the table</translation>
    </message>
    <message>
        <source>El código de la ficha no es válido</source>
        <translation>The code of the record is not valid</translation>
    </message>
    <message>
        <source>La clave de la ficha ya existe en el índice</source>
        <translation>The key of the record already exists in the index</translation>
    </message>
    <message>
        <source>El registro que se trata de bloquear ya no existe</source>
        <translation>The record to be locked no longer exists</translation>
    </message>
    <message>
        <source>El trigger de la ficha ha retornado error y se cancela la operación</source>
        <translation>A trigger of the record has refused the operation</translation>
    </message>
    <message>
        <source>El elemento no existe</source>
        <translation>The element does not exist</translation>
    </message>
    <message>
        <source>Hay proyectos con instancias y no se puede realizar la operación</source>
        <translation>There are projects with instances: the operation is not possible</translation>
    </message>
    <message>
        <source>No se puede ejecutar el proceso</source>
        <translation>The process can&apos;t be run</translation>
    </message>
    <message>
        <source>El proceso no coincide con el origen y no se puede ejecutar</source>
        <translation>The process does not fit its origin and can&apos;t be run</translation>
    </message>
    <message>
        <source>Desconocido</source>
        <translation>Unknown</translation>
    </message>
    <message>
        <source>El componente con el que se conecta es de una versión anterior no soportada</source>
        <translation>The other program is of an earlier version that is not supported</translation>
    </message>
    <message>
        <source>El componente con el que se conecta es de una versión distinta no soportada</source>
        <translation>The other program is of a different version that is not supported</translation>
    </message>
    <message>
        <source>La instancia está siendo usada por otras instancias y no se puede realizar la operación</source>
        <translation>Other instances use this one: the operation is not possible</translation>
    </message>
    <message>
        <source>No se puede eliminar el enganche ya que tiene procesos en curso</source>
        <translation>The session can&apos;t be ended: it has running processes</translation>
    </message>
    <message>
        <source>El usuario ha sido bloqueado por no introducir la contraseña correctamente</source>
        <translation>The user has been locked after too many wrong passwords</translation>
    </message>
    <message>
        <source>No se puede crear la solución, compruebe permisos de grupo y de disco en el servidor</source>
        <translation>The solution can&apos;t be created; check the permissions of the group and of the server&apos;s disk</translation>
    </message>
    <message>
        <source>La carpeta contiene instancias de datos y no se puede realizar la operación</source>
        <translation>The folder holds data instances: the operation is not possible</translation>
    </message>
    <message>
        <source>La ficha no ha sido modificada</source>
        <translation>The record has not been changed</translation>
    </message>
    <message>
        <source>El fichero está siendo usado en instancias y no se puede realizar la operación</source>
        <translation>Instances use the file: the operation is not possible</translation>
    </message>
    <message>
        <source>Transacción deshecha por programación</source>
        <translation>Transaction undone by the program</translation>
    </message>
    <message>
        <source>La transacción no ha podido finalizar</source>
        <translation>The transaction could not end</translation>
    </message>
    <message>
        <source>La instancia tiene procesos ejecutándose y no se puede realizar la operación</source>
        <translation>The instance has running processes: the operation is not possible</translation>
    </message>
    <message>
        <source>El servidor no ha podido bloquear las tablas debido a procesos en marcha y no se puede realizar la operación</source>
        <translation>The server could not lock the tables because of running processes: the operation is not possible</translation>
    </message>
    <message>
        <source>No se ha podido realizar la copia de seguridad</source>
        <translation>The backup failed</translation>
    </message>
    <message>
        <source>No se ha podido realizar la búsqueda</source>
        <translation>The search failed</translation>
    </message>
    <message>
        <source>Tarea en ejecución</source>
        <translation>The task is running</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>Command</translation>
    </message>
    <message>
        <source>Gui</source>
        <translation>GUI</translation>
    </message>
    <message>
        <source>Si</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Param1</source>
        <translation>Parameter 1</translation>
    </message>
    <message>
        <source>Param2</source>
        <translation>Parameter 2</translation>
    </message>
    <message>
        <source>KRTL</source>
        <translation>KRTL</translation>
    </message>
</context>
<context>
    <name>VCKrtlClientSocket</name>
    <message>
        <source>¡Atención! No se ha podido conectar al servidor %1</source>
        <translation>The server %1 could not be reached</translation>
    </message>
    <message>
        <source>Su certificado no es el que se aceptó al entrar. Cierre el programa y vuelva a entrar para aceptar el nuevo</source>
        <translation>Its certificate is not the one that was accepted at the login. Close the program and log in again to accept the new one</translation>
    </message>
</context>
<context>
    <name>VCTcpBlockingSocket</name>
    <message>
        <source>Operación cancelada</source>
        <translation>Operation cancelled</translation>
    </message>
    <message>
        <source>Tiempo de espera agotado</source>
        <translation>Timed out</translation>
    </message>
    <message>
        <source>La conexión se ha cerrado</source>
        <translation>The connection has been closed</translation>
    </message>
    <message>
        <source>El texto recibido no termina</source>
        <translation>The text received does not end</translation>
    </message>
</context>
<context>
    <name>VCTcpServerThread</name>
    <message>
        <source>Protocolo %1: la conexión ha terminado por un error</source>
        <translation>Protocol %1: the connection has ended with an error</translation>
    </message>
</context>
<context>
    <name>VTarea</name>
    <message>
        <source>Copia completa</source>
        <translation>Full copy</translation>
    </message>
    <message>
        <source>Copia sin herencia</source>
        <translation>Copy without inheritance</translation>
    </message>
    <message>
        <source>Copia del sistema</source>
        <translation>Copy of the system</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>Run a process</translation>
    </message>
    <message>
        <source>Una sola vez</source>
        <translation>Once</translation>
    </message>
    <message>
        <source>Semanal</source>
        <translation>Weekly</translation>
    </message>
    <message>
        <source>Mensual</source>
        <translation>Monthly</translation>
    </message>
    <message>
        <source>Periódico</source>
        <translation>Periodic</translation>
    </message>
</context>
<context>
    <name>VTareaDinamica</name>
    <message>
        <source>día</source>
        <translation>day</translation>
    </message>
    <message>
        <source>días</source>
        <translation>days</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>hour</translation>
    </message>
    <message>
        <source>horas</source>
        <translation>hours</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>minute</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>seg</source>
        <translation>sec</translation>
    </message>
    <message>
        <source>segs</source>
        <translation>secs</translation>
    </message>
    <message>
        <source>mseg</source>
        <translation>msec</translation>
    </message>
    <message>
        <source>msegs</source>
        <translation>msecs</translation>
    </message>
</context>
<context>
    <name>VTareaRealizada</name>
    <message>
        <source>día</source>
        <translation>day</translation>
    </message>
    <message>
        <source>días</source>
        <translation>days</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>hour</translation>
    </message>
    <message>
        <source>horas</source>
        <translation>hours</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>minute</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>seg</source>
        <translation>sec</translation>
    </message>
    <message>
        <source>segs</source>
        <translation>secs</translation>
    </message>
    <message>
        <source>mseg</source>
        <translation>msec</translation>
    </message>
    <message>
        <source>msegs</source>
        <translation>msecs</translation>
    </message>
</context>
</TS>
