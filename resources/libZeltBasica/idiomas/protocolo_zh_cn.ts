<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Usuario inexistente</source>
        <translation>用户不存在</translation>
    </message>
    <message>
        <source>Usuario con enganches</source>
        <translation>用户仍有会话</translation>
    </message>
    <message>
        <source>Error en la comunicación con el servidor</source>
        <translation>与服务器通信出错</translation>
    </message>
    <message>
        <source>Comando krtl desconocido</source>
        <translation>未知的 krtl 命令</translation>
    </message>
    <message>
        <source>Usuario/contraseña no válidos</source>
        <translation>用户或密码无效</translation>
    </message>
    <message>
        <source>Ya existe el fichero o directorio</source>
        <translation>文件或目录已存在</translation>
    </message>
    <message>
        <source>Fichero o directorio inexistente</source>
        <translation>文件或目录不存在</translation>
    </message>
    <message>
        <source>Error en enganche</source>
        <translation>会话错误</translation>
    </message>
    <message>
        <source>Usuario no autorizado</source>
        <translation>用户未获授权</translation>
    </message>
    <message>
        <source>El servidor no ha podido realizar la operación</source>
        <translation>服务器无法执行该操作</translation>
    </message>
    <message>
        <source>Error: el directorio tiene instancias de datos en ejecución</source>
        <translation>错误：该目录中有正在运行的数据实例</translation>
    </message>
    <message>
        <source>Error: el fichero tiene instancias de datos en ejecución</source>
        <translation>错误：该文件有正在运行的数据实例</translation>
    </message>
    <message>
        <source>Imposible abrir el fichero</source>
        <translation>无法打开文件</translation>
    </message>
    <message>
        <source>No se puede leer el fichero</source>
        <translation>无法读取文件</translation>
    </message>
    <message>
        <source>Error %1</source>
        <translation>错误 %1</translation>
    </message>
    <message>
        <source>Tarea inexistente</source>
        <translation>任务不存在</translation>
    </message>
    <message>
        <source>Función: %1. Error %2: %3</source>
        <translation>操作：%1。错误 %2：%3</translation>
    </message>
    <message>
        <source>¡Atención! El enganche con el servidor ya no es válido</source>
        <translation>注意！与服务器的会话已失效</translation>
    </message>
    <message>
        <source>%1. Función: %2. Error %3: %4</source>
        <translation>%1。操作：%2。错误 %3：%4</translation>
    </message>
</context>
<context>
    <name>VCKrtlBlockingSocket</name>
    <message>
        <source>Comando de Ejecución</source>
        <translation>运行命令</translation>
    </message>
    <message>
        <source>Comando de Edición</source>
        <translation>编辑命令</translation>
    </message>
    <message>
        <source>Comando de Administración</source>
        <translation>管理命令</translation>
    </message>
    <message>
        <source>Comando de Disco</source>
        <translation>磁盘命令</translation>
    </message>
    <message>
        <source>Comando de Sistema</source>
        <translation>系统命令</translation>
    </message>
    <message>
        <source>Conectar con servidor pendiente de conectar a instancia</source>
        <translation>连接服务器，稍后连接实例</translation>
    </message>
    <message>
        <source>Conectar con servidor e instancia de datos</source>
        <translation>连接服务器和数据实例</translation>
    </message>
    <message>
        <source>Conectar con servidor e instancia de aplicación</source>
        <translation>连接服务器和应用实例</translation>
    </message>
    <message>
        <source>Conectar con instancia de datos de un enganche previo sin instancia</source>
        <translation>在无实例的会话中连接数据实例</translation>
    </message>
    <message>
        <source>Conectar con instancia de aplicación de un enganche previo sin instancia</source>
        <translation>在无实例的会话中连接应用实例</translation>
    </message>
    <message>
        <source>Desconectar de instancia</source>
        <translation>断开实例</translation>
    </message>
    <message>
        <source>Obtener lista de instancias de datos permitidas</source>
        <translation>获取允许的数据实例列表</translation>
    </message>
    <message>
        <source>Obtener lista de instancias de aplicación permitidas</source>
        <translation>获取允许的应用实例列表</translation>
    </message>
    <message>
        <source>Leer una ficha</source>
        <translation>读取记录</translation>
    </message>
    <message>
        <source>Leer múltiples fichas</source>
        <translation>读取多条记录</translation>
    </message>
    <message>
        <source>Bloquear una ficha</source>
        <translation>锁定记录</translation>
    </message>
    <message>
        <source>Bloquear y leer una ficha</source>
        <translation>锁定并读取记录</translation>
    </message>
    <message>
        <source>Bloquear y leer múltiples fichas</source>
        <translation>锁定并读取多条记录</translation>
    </message>
    <message>
        <source>Alta de ficha</source>
        <translation>新增记录</translation>
    </message>
    <message>
        <source>Baja de ficha</source>
        <translation>删除记录</translation>
    </message>
    <message>
        <source>Modificación de ficha bloqueada previamente</source>
        <translation>保存已锁定的记录</translation>
    </message>
    <message>
        <source>Modificación de ficha sin bloquear previamente</source>
        <translation>保存未锁定的记录</translation>
    </message>
    <message>
        <source>Obtener objeto del contenedor</source>
        <translation>从容器获取对象</translation>
    </message>
    <message>
        <source>Buscar posición por índice</source>
        <translation>按索引查找位置</translation>
    </message>
    <message>
        <source>Buscar ficha por índice</source>
        <translation>按索引查找记录</translation>
    </message>
    <message>
        <source>Buscar múltiples fichas por índice</source>
        <translation>按索引查找多条记录</translation>
    </message>
    <message>
        <source>Buscar y leer múltiples fichas</source>
        <translation>查找并读取多条记录</translation>
    </message>
    <message>
        <source>Buscar entre límites</source>
        <translation>按范围查找</translation>
    </message>
    <message>
        <source>Buscar por palabras</source>
        <translation>按词查找</translation>
    </message>
    <message>
        <source>Buscar por trozos</source>
        <translation>按片段查找</translation>
    </message>
    <message>
        <source>Iniciar transacción</source>
        <translation>开始事务</translation>
    </message>
    <message>
        <source>Finalizar transacción</source>
        <translation>结束事务</translation>
    </message>
    <message>
        <source>Abortar transacción</source>
        <translation>中止事务</translation>
    </message>
    <message>
        <source>Regenerar datos e índices de una tabla y su contenedor</source>
        <translation>重建表及其容器的数据和索引</translation>
    </message>
    <message>
        <source>Regenerar área de datos de una tabla</source>
        <translation>重建表的数据区</translation>
    </message>
    <message>
        <source>Obsoleta1</source>
        <translation>已废弃 1</translation>
    </message>
    <message>
        <source>Regenerar índices de una tabla</source>
        <translation>重建表的索引</translation>
    </message>
    <message>
        <source>Obsoleta2</source>
        <translation>已废弃 2</translation>
    </message>
    <message>
        <source>Devolver información de la tabla</source>
        <translation>获取表的信息</translation>
    </message>
    <message>
        <source>Leer una variable global</source>
        <translation>读取全局变量</translation>
    </message>
    <message>
        <source>Establecer una variable global</source>
        <translation>设置全局变量</translation>
    </message>
    <message>
        <source>Obsoleta3</source>
        <translation>已废弃 3</translation>
    </message>
    <message>
        <source>Controlar refresco del cliente</source>
        <translation>控制客户端刷新</translation>
    </message>
    <message>
        <source>Buscar entre límites en una tabla</source>
        <translation>在表中按范围查找</translation>
    </message>
    <message>
        <source>Obtener múltiples objetos del contenedor</source>
        <translation>从容器获取多个对象</translation>
    </message>
    <message>
        <source>Buscar tabla completa</source>
        <translation>查找整个表</translation>
    </message>
    <message>
        <source>Buscar campos iguales</source>
        <translation>查找相同字段</translation>
    </message>
    <message>
        <source>Buscar campo entre límites</source>
        <translation>按范围查找字段</translation>
    </message>
    <message>
        <source>Buscar y bloquear ficha por índice</source>
        <translation>按索引查找并锁定记录</translation>
    </message>
    <message>
        <source>Comprobar índice de clave única</source>
        <translation>检查唯一键索引</translation>
    </message>
    <message>
        <source>Comprobar enganche activo</source>
        <translation>检查会话是否有效</translation>
    </message>
    <message>
        <source>Ejecutar función remota</source>
        <translation>执行远程函数</translation>
    </message>
    <message>
        <source>Ejecutar proceso sin origen en el servidor</source>
        <translation>在服务器上执行无来源的过程</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen ficha en el servidor</source>
        <translation>在服务器上执行记录过程</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen lista en el servidor</source>
        <translation>在服务器上执行列表过程</translation>
    </message>
    <message>
        <source>Obtener información del usuario en curso</source>
        <translation>获取当前用户信息</translation>
    </message>
    <message>
        <source>Regenerar índice complejo</source>
        <translation>重建复合索引</translation>
    </message>
    <message>
        <source>Buscar ficha por índice complejo</source>
        <translation>按复合索引查找记录</translation>
    </message>
    <message>
        <source>Buscar y leer ficha por índice complejo</source>
        <translation>按复合索引查找并读取记录</translation>
    </message>
    <message>
        <source>Buscar y bloquear ficha por índice complejo</source>
        <translation>按复合索引查找并锁定记录</translation>
    </message>
    <message>
        <source>Buscar entre límites por índice compejo</source>
        <translation>按复合索引的范围查找</translation>
    </message>
    <message>
        <source>Buscar por palabras por índice complejo</source>
        <translation>按复合索引的词查找</translation>
    </message>
    <message>
        <source>Buscar por trozos por índice complejo</source>
        <translation>按复合索引的片段查找</translation>
    </message>
    <message>
        <source>Obtener número de operaciones de la transacción</source>
        <translation>获取事务的操作数</translation>
    </message>
    <message>
        <source>Ejecutar proceso sin origen en 4º plano en el servidor</source>
        <translation>在服务器后台执行无来源的过程</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen ficha en 4º plano en el servidor</source>
        <translation>在服务器后台执行记录过程</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen lista en 4º plano en el servidor</source>
        <translation>在服务器后台执行列表过程</translation>
    </message>
    <message>
        <source>Ejecutar búsqueda en el servidor</source>
        <translation>在服务器上执行查找</translation>
    </message>
    <message>
        <source>Calcular fórmula por cada elemento de una lista</source>
        <translation>对列表的每个元素计算公式</translation>
    </message>
    <message>
        <source>Procesar request http</source>
        <translation>处理 HTTP 请求</translation>
    </message>
    <message>
        <source>Conectar con servidor para desarrollar</source>
        <translation>连接服务器进行开发</translation>
    </message>
    <message>
        <source>Validar el enganche para desarrollar</source>
        <translation>验证开发会话</translation>
    </message>
    <message>
        <source>Crear solución</source>
        <translation>创建解决方案</translation>
    </message>
    <message>
        <source>Cargar solución</source>
        <translation>加载解决方案</translation>
    </message>
    <message>
        <source>Cargar soluciones</source>
        <translation>加载所有解决方案</translation>
    </message>
    <message>
        <source>Abrir y bloquear proyecto de datos</source>
        <translation>打开并锁定数据项目</translation>
    </message>
    <message>
        <source>Abrir proyecto de datos</source>
        <translation>打开数据项目</translation>
    </message>
    <message>
        <source>Abrir y bloquear proyecto de aplicación</source>
        <translation>打开并锁定应用项目</translation>
    </message>
    <message>
        <source>Abrir proyecto de aplicación</source>
        <translation>打开应用项目</translation>
    </message>
    <message>
        <source>Guardar proyecto de datos</source>
        <translation>保存数据项目</translation>
    </message>
    <message>
        <source>Guardar proyecto de aplicación</source>
        <translation>保存应用项目</translation>
    </message>
    <message>
        <source>Deshacer desprotección de proyecto</source>
        <translation>撤销项目签出</translation>
    </message>
    <message>
        <source>Desconectar del servidor de deasarrollo</source>
        <translation>断开开发服务器</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>删除解决方案</translation>
    </message>
    <message>
        <source>Modificar solución</source>
        <translation>修改解决方案</translation>
    </message>
    <message>
        <source>Importar solución (paso 1)</source>
        <translation>导入解决方案（第 1 步）</translation>
    </message>
    <message>
        <source>Importar solución (paso 2)</source>
        <translation>导入解决方案（第 2 步）</translation>
    </message>
    <message>
        <source>Eliminar proyecto</source>
        <translation>删除项目</translation>
    </message>
    <message>
        <source>Adjuntar fichero a solución</source>
        <translation>将文件附加到解决方案</translation>
    </message>
    <message>
        <source>Control de refresco del editor</source>
        <translation>控制编辑器刷新</translation>
    </message>
    <message>
        <source>Obtener fichero adjunto</source>
        <translation>获取附件</translation>
    </message>
    <message>
        <source>Conectar con servidor para importar solución compartida</source>
        <translation>连接服务器以导入共享解决方案</translation>
    </message>
    <message>
        <source>Conectar con servidor para administrar</source>
        <translation>连接服务器进行管理</translation>
    </message>
    <message>
        <source>Validar enganche para administrar</source>
        <translation>验证管理会话</translation>
    </message>
    <message>
        <source>Obtener información del servidor</source>
        <translation>获取服务器信息</translation>
    </message>
    <message>
        <source>Obtener usuarios</source>
        <translation>获取用户列表</translation>
    </message>
    <message>
        <source>Añadir usuario</source>
        <translation>添加用户</translation>
    </message>
    <message>
        <source>Obtener usuario</source>
        <translation>获取用户</translation>
    </message>
    <message>
        <source>Eliminar usuario</source>
        <translation>删除用户</translation>
    </message>
    <message>
        <source>Modificar usuario</source>
        <translation>修改用户</translation>
    </message>
    <message>
        <source>Obsoleta4</source>
        <translation>已废弃 4</translation>
    </message>
    <message>
        <source>Obtener grupos de usuarios</source>
        <translation>获取用户组列表</translation>
    </message>
    <message>
        <source>Añadir grupo de usuarios</source>
        <translation>添加用户组</translation>
    </message>
    <message>
        <source>Obtener grupo de usuarios</source>
        <translation>获取用户组</translation>
    </message>
    <message>
        <source>Eliminar grupo de usuarios</source>
        <translation>删除用户组</translation>
    </message>
    <message>
        <source>Modificar grupo de usuarios</source>
        <translation>修改用户组</translation>
    </message>
    <message>
        <source>comAdminSubredDir</source>
        <translation>获取子网列表</translation>
    </message>
    <message>
        <source>comAdminSubredAdd</source>
        <translation>添加子网</translation>
    </message>
    <message>
        <source>comAdminSubredGet</source>
        <translation>获取子网</translation>
    </message>
    <message>
        <source>comAdminSubredDel</source>
        <translation>删除子网</translation>
    </message>
    <message>
        <source>comAdminSubredMod</source>
        <translation>修改子网</translation>
    </message>
    <message>
        <source>Obtener instancias</source>
        <translation>获取实例列表</translation>
    </message>
    <message>
        <source>Añadir instancia de datos</source>
        <translation>添加数据实例</translation>
    </message>
    <message>
        <source>Obtener instancia de datos</source>
        <translation>获取数据实例</translation>
    </message>
    <message>
        <source>Eliminar instancia de datos</source>
        <translation>删除数据实例</translation>
    </message>
    <message>
        <source>Modificar instancia de datos</source>
        <translation>修改数据实例</translation>
    </message>
    <message>
        <source>Añadir instancia de aplicación</source>
        <translation>添加应用实例</translation>
    </message>
    <message>
        <source>Obtener instancia de aplicación</source>
        <translation>获取应用实例</translation>
    </message>
    <message>
        <source>Eliminar instancia de aplicación</source>
        <translation>删除应用实例</translation>
    </message>
    <message>
        <source>Modificar instancia de aplicación</source>
        <translation>修改应用实例</translation>
    </message>
    <message>
        <source>Obtener información de enganches</source>
        <translation>获取会话信息</translation>
    </message>
    <message>
        <source>Añadir carpeta compartida</source>
        <translation>添加共享文件夹</translation>
    </message>
    <message>
        <source>Obtener carpeta compartida</source>
        <translation>获取共享文件夹</translation>
    </message>
    <message>
        <source>Eliminar carpeta compartida</source>
        <translation>删除共享文件夹</translation>
    </message>
    <message>
        <source>Modificar carpeta compartida</source>
        <translation>修改共享文件夹</translation>
    </message>
    <message>
        <source>Obtener información de registro de ficheros</source>
        <translation>获取文件注册信息</translation>
    </message>
    <message>
        <source>Obtener información de transacciones</source>
        <translation>获取事务信息</translation>
    </message>
    <message>
        <source>Obtener información completa de una transacción</source>
        <translation>获取事务的完整信息</translation>
    </message>
    <message>
        <source>Desconectar el enganche de administrador</source>
        <translation>断开管理会话</translation>
    </message>
    <message>
        <source>Reiniciar instancia de datos</source>
        <translation>重启数据实例</translation>
    </message>
    <message>
        <source>Reiniciar instancia de aplicación</source>
        <translation>重启应用实例</translation>
    </message>
    <message>
        <source>Detener ejecución de instancia</source>
        <translation>停止实例</translation>
    </message>
    <message>
        <source>Reiniciar proyecto y sus instancias</source>
        <translation>重启项目及其实例</translation>
    </message>
    <message>
        <source>Obtener información de mensajes del sistema</source>
        <translation>获取系统消息信息</translation>
    </message>
    <message>
        <source>Resolver herencia de instancia sin resolver</source>
        <translation>解析实例的继承</translation>
    </message>
    <message>
        <source>Reiniciar solución</source>
        <translation>重启解决方案</translation>
    </message>
    <message>
        <source>Instalar solución</source>
        <translation>安装解决方案</translation>
    </message>
    <message>
        <source>Cambiar contraseña</source>
        <translation>更改密码</translation>
    </message>
    <message>
        <source>Comprobar si debe cambiar la contraseña</source>
        <translation>检查是否必须更改密码</translation>
    </message>
    <message>
        <source>Continuar ejecución de instancia</source>
        <translation>继续运行实例</translation>
    </message>
    <message>
        <source>Recibir mensajes del servidor</source>
        <translation>接收服务器消息</translation>
    </message>
    <message>
        <source>Comprobar permisos del usuario para la solución</source>
        <translation>检查用户对解决方案的权限</translation>
    </message>
    <message>
        <source>Obtener usuarios de un grupo</source>
        <translation>获取组内用户</translation>
    </message>
    <message>
        <source>Obtener todos los usuarios</source>
        <translation>获取所有用户</translation>
    </message>
    <message>
        <source>Comprobar usuario y contraseña</source>
        <translation>检查用户和密码</translation>
    </message>
    <message>
        <source>Obtener todas las soluciones</source>
        <translation>获取所有解决方案</translation>
    </message>
    <message>
        <source>Obtener las tareas</source>
        <translation>获取任务列表</translation>
    </message>
    <message>
        <source>Añadir tareas</source>
        <translation>添加任务</translation>
    </message>
    <message>
        <source>Obtener tareas</source>
        <translation>获取任务</translation>
    </message>
    <message>
        <source>Eliminar tareas</source>
        <translation>删除任务</translation>
    </message>
    <message>
        <source>Modificar tareas</source>
        <translation>修改任务</translation>
    </message>
    <message>
        <source>Obtener procesos asíncronos (en 4º plano)</source>
        <translation>获取后台过程</translation>
    </message>
    <message>
        <source>Obtener los procesos asíncronos (4º plano) del usuario</source>
        <translation>获取用户的后台过程</translation>
    </message>
    <message>
        <source>Conectar con servidor de disco</source>
        <translation>连接磁盘服务器</translation>
    </message>
    <message>
        <source>Validar el enganche de disco</source>
        <translation>验证磁盘会话</translation>
    </message>
    <message>
        <source>Obtener carpetas compartidas</source>
        <translation>获取共享文件夹列表</translation>
    </message>
    <message>
        <source>Obtener nombres de carpetas compartidas</source>
        <translation>获取共享文件夹名称</translation>
    </message>
    <message>
        <source>Obtener directorios de carpeta compartida</source>
        <translation>获取共享文件夹中的目录</translation>
    </message>
    <message>
        <source>Leer fichero de carpeta compartida</source>
        <translation>读取共享文件夹中的文件</translation>
    </message>
    <message>
        <source>Escribir fichero de carpeta compartida</source>
        <translation>写入共享文件夹中的文件</translation>
    </message>
    <message>
        <source>Eliminar fichero de carpeta compartida</source>
        <translation>删除共享文件夹中的文件</translation>
    </message>
    <message>
        <source>Eliminar múltiples ficheros de carpeta compartida</source>
        <translation>删除共享文件夹中的多个文件</translation>
    </message>
    <message>
        <source>Renombrar fichero de carpeta compartida</source>
        <translation>重命名共享文件夹中的文件</translation>
    </message>
    <message>
        <source>Crear directorio de carpeta compartida</source>
        <translation>在共享文件夹中创建目录</translation>
    </message>
    <message>
        <source>Eliminar directorio de carpeta compartida</source>
        <translation>删除共享文件夹中的目录</translation>
    </message>
    <message>
        <source>Renombrar directorio de carpeta compartida</source>
        <translation>重命名共享文件夹中的目录</translation>
    </message>
    <message>
        <source>Desconectarde de carpeta compartida</source>
        <translation>断开共享文件夹</translation>
    </message>
    <message>
        <source>Obtener atributos del fichero de carpeta compartida</source>
        <translation>获取共享文件夹中文件的属性</translation>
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
        <translation>正常</translation>
    </message>
    <message>
        <source>Error de socket en conexión TCP</source>
        <translation>TCP 连接套接字错误</translation>
    </message>
    <message>
        <source>Error en la finalización de comando</source>
        <translation>命令结束时出错</translation>
    </message>
    <message>
        <source>Error en comando</source>
        <translation>命令出错</translation>
    </message>
    <message>
        <source>Comando desconocido</source>
        <translation>未知命令</translation>
    </message>
    <message>
        <source>Error en usuario y contraseña</source>
        <translation>用户或密码错误</translation>
    </message>
    <message>
        <source>Solución desconocida</source>
        <translation>未知的解决方案</translation>
    </message>
    <message>
        <source>Proyecto desconocido</source>
        <translation>未知的项目</translation>
    </message>
    <message>
        <source>Ya existe el elemento</source>
        <translation>元素已存在</translation>
    </message>
    <message>
        <source>No existe el elemento</source>
        <translation>元素不存在</translation>
    </message>
    <message>
        <source>El testigo del enganche es incorrecto</source>
        <translation>会话令牌不正确</translation>
    </message>
    <message>
        <source>No está autorizado a realizar la operación, compruebe permisos</source>
        <translation>您无权执行此操作，请检查权限</translation>
    </message>
    <message>
        <source>Error en la operación</source>
        <translation>操作出错</translation>
    </message>
    <message>
        <source>El proyecto está bloqueado previamente por otro usuario</source>
        <translation>项目已被其他用户锁定</translation>
    </message>
    <message>
        <source>El proyecto no ha sido bloqueado</source>
        <translation>项目未被锁定</translation>
    </message>
    <message>
        <source>Instancia desconocida</source>
        <translation>未知的实例</translation>
    </message>
    <message>
        <source>Tabla desconocida</source>
        <translation>未知的表</translation>
    </message>
    <message>
        <source>Índice desconocido</source>
        <translation>未知的索引</translation>
    </message>
    <message>
        <source>Campo desconocido</source>
        <translation>未知的字段</translation>
    </message>
    <message>
        <source>Transacción desconocida</source>
        <translation>未知的事务</translation>
    </message>
    <message>
        <source>La ficha está bloqueada previamente por otro usuario o proceso</source>
        <translation>记录已被其他用户或过程锁定</translation>
    </message>
    <message>
        <source>La ficha no puede eliminarse porque tiene registros plurales que deben eliminarse previamente</source>
        <translation>无法删除该记录，必须先删除其明细记录</translation>
    </message>
    <message>
        <source>La ficha no existe en la base de datos, puede haber sido borrada</source>
        <translation>数据库中没有该记录，可能已被删除</translation>
    </message>
    <message>
        <source>Otro usuario ha modificado el mismo campo previamente</source>
        <translation>其他用户已修改同一字段</translation>
    </message>
    <message>
        <source>Error de lectura de disco</source>
        <translation>磁盘读取错误</translation>
    </message>
    <message>
        <source>Error de escritura de disco</source>
        <translation>磁盘写入错误</translation>
    </message>
    <message>
        <source>No se ha retornado posición de la ficha</source>
        <translation>未返回记录位置</translation>
    </message>
    <message>
        <source>Instancia con enganches: cierre conexiones antes de realizar de nuevo la operación</source>
        <translation>实例仍有会话：请先关闭连接再重试</translation>
    </message>
    <message>
        <source>Instancia bloqueada previamente</source>
        <translation>实例已被锁定</translation>
    </message>
    <message>
        <source>No se puede eliminar el usuario ya que tiene enganches</source>
        <translation>无法删除用户，因为仍有会话</translation>
    </message>
    <message>
        <source>Se ha deshecho la transacción por encontrar una ficha bloqueada previamente</source>
        <translation>因遇到已锁定的记录，事务已被撤销</translation>
    </message>
    <message>
        <source>No se ha podido conectar con el servidor</source>
        <translation>无法连接服务器</translation>
    </message>
    <message>
        <source>El código de la ficha ya existe en la tabla</source>
        <translation>表中已存在该记录代码</translation>
    </message>
    <message>
        <source>El código de la ficha no es válido</source>
        <translation>记录代码无效</translation>
    </message>
    <message>
        <source>La clave de la ficha ya existe en el índice</source>
        <translation>索引中已存在该记录的键</translation>
    </message>
    <message>
        <source>El registro que se trata de bloquear ya no existe</source>
        <translation>要锁定的记录已不存在</translation>
    </message>
    <message>
        <source>El trigger de la ficha ha retornado error y se cancela la operación</source>
        <translation>记录触发器返回错误，操作已取消</translation>
    </message>
    <message>
        <source>El elemento no existe</source>
        <translation>元素不存在</translation>
    </message>
    <message>
        <source>Hay proyectos con instancias y no se puede realizar la operación</source>
        <translation>有带实例的项目，无法执行该操作</translation>
    </message>
    <message>
        <source>No se puede ejecutar el proceso</source>
        <translation>无法执行过程</translation>
    </message>
    <message>
        <source>El proceso no coincide con el origen y no se puede ejecutar</source>
        <translation>过程与来源不符，无法执行</translation>
    </message>
    <message>
        <source>Desconocido</source>
        <translation>未知</translation>
    </message>
    <message>
        <source>El componente con el que se conecta es de una versión anterior no soportada</source>
        <translation>所连接组件的版本过旧，不受支持</translation>
    </message>
    <message>
        <source>El componente con el que se conecta es de una versión distinta no soportada</source>
        <translation>所连接组件的版本不同，不受支持</translation>
    </message>
    <message>
        <source>La instancia está siendo usada por otras instancias y no se puede realizar la operación</source>
        <translation>该实例正被其他实例使用，无法执行该操作</translation>
    </message>
    <message>
        <source>No se puede eliminar el enganche ya que tiene procesos en curso</source>
        <translation>会话有正在运行的过程，无法结束</translation>
    </message>
    <message>
        <source>El usuario ha sido bloqueado por no introducir la contraseña correctamente</source>
        <translation>因多次输入错误密码，用户已被锁定</translation>
    </message>
    <message>
        <source>No se puede crear la solución, compruebe permisos de grupo y de disco en el servidor</source>
        <translation>无法创建解决方案，请检查组权限和服务器磁盘权限</translation>
    </message>
    <message>
        <source>La carpeta contiene instancias de datos y no se puede realizar la operación</source>
        <translation>文件夹含有数据实例，无法执行该操作</translation>
    </message>
    <message>
        <source>La ficha no ha sido modificada</source>
        <translation>记录未被修改</translation>
    </message>
    <message>
        <source>El fichero está siendo usado en instancias y no se puede realizar la operación</source>
        <translation>文件正被实例使用，无法执行该操作</translation>
    </message>
    <message>
        <source>Transacción deshecha por programación</source>
        <translation>事务已由程序撤销</translation>
    </message>
    <message>
        <source>La transacción no ha podido finalizar</source>
        <translation>事务无法完成</translation>
    </message>
    <message>
        <source>La instancia tiene procesos ejecutándose y no se puede realizar la operación</source>
        <translation>实例有正在运行的过程，无法执行该操作</translation>
    </message>
    <message>
        <source>El servidor no ha podido bloquear las tablas debido a procesos en marcha y no se puede realizar la operación</source>
        <translation>由于有正在运行的过程，服务器无法锁定表，操作无法执行</translation>
    </message>
    <message>
        <source>No se ha podido realizar la copia de seguridad</source>
        <translation>无法完成备份</translation>
    </message>
    <message>
        <source>No se ha podido realizar la búsqueda</source>
        <translation>无法完成查找</translation>
    </message>
    <message>
        <source>Tarea en ejecución</source>
        <translation>任务正在执行</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>命令</translation>
    </message>
    <message>
        <source>Gui</source>
        <translation>图形界面</translation>
    </message>
    <message>
        <source>Si</source>
        <translation>是</translation>
    </message>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Param1</source>
        <translation>参数 1</translation>
    </message>
    <message>
        <source>Param2</source>
        <translation>参数 2</translation>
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
        <translation>注意！无法连接服务器 %1</translation>
    </message>
    <message>
        <source>Su certificado no es el que se aceptó al entrar. Cierre el programa y vuelva a entrar para aceptar el nuevo</source>
        <translation>其证书不是登录时接受的证书。请关闭程序并重新登录以接受新证书</translation>
    </message>
</context>
<context>
    <name>VCTcpBlockingSocket</name>
    <message>
        <source>Operación cancelada</source>
        <translation>操作已取消</translation>
    </message>
    <message>
        <source>Tiempo de espera agotado</source>
        <translation>等待超时</translation>
    </message>
    <message>
        <source>La conexión se ha cerrado</source>
        <translation>连接已关闭</translation>
    </message>
    <message>
        <source>El texto recibido no termina</source>
        <translation>接收的文本没有结束</translation>
    </message>
</context>
<context>
    <name>VCTcpServerThread</name>
    <message>
        <source>Protocolo %1: la conexión ha terminado por un error</source>
        <translation>协议 %1：连接因错误而终止</translation>
    </message>
</context>
<context>
    <name>VTarea</name>
    <message>
        <source>Copia completa</source>
        <translation>完整备份</translation>
    </message>
    <message>
        <source>Copia sin herencia</source>
        <translation>不含继承的备份</translation>
    </message>
    <message>
        <source>Copia del sistema</source>
        <translation>系统备份</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>执行过程</translation>
    </message>
    <message>
        <source>Una sola vez</source>
        <translation>仅一次</translation>
    </message>
    <message>
        <source>Semanal</source>
        <translation>每周</translation>
    </message>
    <message>
        <source>Mensual</source>
        <translation>每月</translation>
    </message>
    <message>
        <source>Periódico</source>
        <translation>定期</translation>
    </message>
</context>
<context>
    <name>VTareaDinamica</name>
    <message>
        <source>día</source>
        <translation>天</translation>
    </message>
    <message>
        <source>días</source>
        <translation>天</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>小时</translation>
    </message>
    <message>
        <source>horas</source>
        <translation>小时</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>seg</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>segs</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>mseg</source>
        <translation>毫秒</translation>
    </message>
    <message>
        <source>msegs</source>
        <translation>毫秒</translation>
    </message>
</context>
<context>
    <name>VTareaRealizada</name>
    <message>
        <source>día</source>
        <translation>天</translation>
    </message>
    <message>
        <source>días</source>
        <translation>天</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>小时</translation>
    </message>
    <message>
        <source>horas</source>
        <translation>小时</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>seg</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>segs</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>mseg</source>
        <translation>毫秒</translation>
    </message>
    <message>
        <source>msegs</source>
        <translation>毫秒</translation>
    </message>
</context>
</TS>
